/*
 * Lays out cards two to a row, in the order of the list. An item card is wrapped so that presses
 * and the accessibility text belong to the whole card, whereas the add card brings its own
 * pressable surface and is rendered without a wrapper.
 */
import { Box, Row } from '~/component-library';
import { ClickableWatchlistCardWrapper } from './ClickableWatchlistCardWrapper';
import { WatchListCard } from './WatchListCard';
import type { WatchListCardModel } from './WatchListCardModel';

interface Props {
  watchListCards: readonly WatchListCardModel[];
  /**
   * Shared by the item cards of the grid and called without telling which card was pressed.
   */
  handleLongPress?: (() => void) | undefined;
}

/**
 * Without `handleMorePress`, `iconName` is `undefined` too, so the card has no corner icon.
 */
export const WatchListCardGrid = ({ watchListCards, handleLongPress }: Props) => (
  <Row wrap mh={1} rowGap={2}>
    {watchListCards.map((card) => (
      <Box key={card.id} width="50%" ph={1}>
        {card.cardType === 'addToWatchlist' ? (
          <WatchListCard watchListCard={card} />
        ) : (
          <ClickableWatchlistCardWrapper
            handleCardPress={card.handleCardPress}
            handleLongPress={handleLongPress}
            accessibilityLabel={card.watchListItemName}
            accessibilityValueText={card.watchListItemAmount}
          >
            <WatchListCard
              watchListCard={card}
              iconName={card.handleMorePress && 'moreHoriz'}
              onIconPress={card.handleMorePress}
            />
          </ClickableWatchlistCardWrapper>
        )}
      </Box>
    ))}
  </Row>
);
