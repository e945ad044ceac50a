/*
 * Renders the content of one watchlist card from its model. A category, service or tag becomes an
 * icon with a name, an amount and a caption, while the `addToWatchlist` type becomes a complete
 * pressable card. Item content draws no card surface and handles no press on its body, so the
 * parent has to supply both.
 */
import { memo } from 'react';
import { CardClickable, IconContained, type IconName, Text } from '~/component-library';
import { ContentContainer, IconContainer, SummaryContent } from './cardLayout';
import { useGetActionIcon } from './useGetActionIcon';
import type {
  AddToWatchlistCardModel,
  WatchListCardModel,
  WatchListItemCardModel,
} from './WatchListCardModel';
import { WatchListItemIcon } from './WatchListItemIcon';

interface Props<Model> {
  watchListCard: Model;
  iconName?: IconName | undefined;
  onIconPress?: (() => void) | undefined;
}

function ItemWatchListCard({
  watchListCard: card,
  iconName,
  onIconPress,
}: Props<WatchListItemCardModel>) {
  // Only a category passes its name, so its button is announced as "Open Watchlist Options Menu
  // for Pets", for example. For a service or tag, `undefined` selects the hook's default and the
  // label ends in "this item".
  const action = useGetActionIcon(
    iconName,
    onIconPress,
    card.cardType === 'category' ? card.watchListItemName : undefined,
  );
  return (
    <ContentContainer
      iconContent={
        <IconContainer iconLeft={<WatchListItemIcon card={card} size={40} />} iconRight={action} />
      }
      summaryContent={
        <SummaryContent
          watchListItemName={card.watchListItemName}
          watchListItemAmount={card.watchListItemAmount}
          captionText="this month"
        />
      }
    />
  );
}

const AddToWatchlistCard = ({ handlePress }: Pick<AddToWatchlistCardModel, 'handlePress'>) => (
  <CardClickable
    variant="secondary"
    backgroundColor="qz-color-fill-default"
    borderRadius="qz-dimension-border-radius-large"
    accessibilityLabel="Add to watchlist"
    onPress={handlePress}
  >
    <ContentContainer
      iconContent={
        <IconContainer
          iconLeft={<IconContained name="add" size={40} containerColor="qz-color-fill-accent" />}
        />
      }
      summaryContent={<Text.LabelSmall>Add to watchlist</Text.LabelSmall>}
    />
  </CardClickable>
);

/**
 * Wrap this component in a `Card`, unless the `cardType` is `addToWatchlist`. That type renders its
 * own card.
 */
export const WatchListCard = memo(function WatchListCard({
  watchListCard,
  ...action
}: Props<WatchListCardModel>) {
  // This check narrows the union: `handlePress` exists only in the first branch, and the second
  // accepts only item models. The add card ignores `iconName` and `onIconPress`.
  return watchListCard.cardType === 'addToWatchlist' ? (
    <AddToWatchlistCard handlePress={watchListCard.handlePress} />
  ) : (
    <ItemWatchListCard watchListCard={watchListCard} {...action} />
  );
});
