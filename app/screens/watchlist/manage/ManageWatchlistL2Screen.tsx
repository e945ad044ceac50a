/*
 * Loads the watchlist and shows it either as a grid of cards or, in edit mode, as a sortable list.
 * The edit flag lives here and is shared by the header, the options sheet, a long press on a card
 * and the system's Back button. ReorderWatchlist hands back the saved order, which this screen
 * shows until the query delivers a new viewer.
 */
import { useCallback, useState } from 'react';
import { ScrollBox, SkeletonScreen } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { getWatchListMonthVariables } from '~/components/watchlist/getWatchListMonthVariables';
import { useAllWatchListItems } from '~/components/watchlist/useAllWatchListItems';
import { WatchListCardGrid } from '~/components/watchlist/WatchListCardGrid';
import type { WatchListItemCardModel } from '~/components/watchlist/WatchListCardModel';
import { useQuery } from '~/graphql/useQuery';
import { SystemBack } from '~/navigation/frames/SystemBack';
import { ManageWatchlistL2ScreenDocument } from './ManageWatchlistL2Screen.generated';
import { ReorderWatchlist } from './ReorderWatchlist';
import { ReorderWatchlistIntroBanner } from './ReorderWatchlistIntroBanner';
import { useSetManageWatchlistHeaderOptions } from './useSetManageWatchlistHeaderOptions';

interface Props {
  navigateToAddToWatchlist: () => void;
  navigateBack: () => void;
  setNavigationOptions: SetNavigationOptions;
  /**
   * The variant of the experiment that lets users reorder the watchlist. It comes from the previous
   * screen, and applies until this screen's own data has loaded.
   */
  watchlistReorderCohortSlug?: string | undefined;
}

export function ManageWatchlistL2Screen({ watchlistReorderCohortSlug, ...navigation }: Props) {
  const [{ data }] = useQuery({
    query: ManageWatchlistL2ScreenDocument,
    variables: getWatchListMonthVariables(),
    isEssential: true,
  });
  const viewer = data?.viewer;
  // The loaded variant wins over the one from the previous screen, which prevents the header
  // button from changing while loading if both agree.
  const isInReorderCohort =
    (viewer?.watchlistReorderCohort?.slug ?? watchlistReorderCohortSlug) === 'watchlist-reorder_on';
  const [isEditing, setIsEditing] = useState(false);
  const stopEditing = useCallback(() => setIsEditing(false), []);
  // Must stay above the early return below: hooks have to run in the same order while loading, and
  // the header is needed then too.
  useSetManageWatchlistHeaderOptions({ ...navigation, isEditing, setIsEditing, isInReorderCohort });

  const cards = useAllWatchListItems({
    viewer,
    allowEditingWatchListItem: true,
    allowNavigationToDetailScreens: true,
    includeAddToWatchListItem: true,
    navigateToAddToWatchList: navigation.navigateToAddToWatchlist,
  });
  // Shows the saved order immediately, while the list loads again.
  const [saved, setSaved] = useState<{
    /**
     * The viewer at the time of saving. It is compared by identity, so a new viewer object ends
     * the use of the saved order.
     */
    oldViewer: typeof viewer;
    order: WatchListItemCardModel[];
  }>();
  // The saved order lacks the add card, so the last of the current cards is put back. With cards
  // Cafe, Zoo, Market, add and a saved order of Cafe, Market, Zoo, this gives Cafe, Market, Zoo,
  // add. It relies on the add card being last.
  const shown = saved && saved.oldViewer === viewer ? [...saved.order, ...cards.slice(-1)] : cards;
  // Leaves out the add card, which has no place in the order and must not be dragged or counted.
  const items = shown.filter((card) => card.cardType !== 'addToWatchlist');

  if (!viewer) return <SkeletonScreen.WatchListItemGrid />;
  if (isEditing) {
    return (
      <SystemBack onPress={stopEditing}>
        <ReorderWatchlist
          cards={items}
          onSaved={(order) => {
            // Stored together with leaving edit mode, so the grid does not flash the old order in
            // between.
            setSaved({ oldViewer: viewer, order });
            stopEditing();
          }}
        />
      </SystemBack>
    );
  }
  // One card has nothing to change places with, so the banner and the long press need at least
  // two.
  const canReorder = isInReorderCohort && items.length > 1;
  return (
    <ScrollBox safeBottom flex={1} pt={2} pb={4}>
      {canReorder && <ReorderWatchlistIntroBanner />}
      <WatchListCardGrid
        watchListCards={shown}
        handleLongPress={canReorder ? () => setIsEditing(true) : undefined}
      />
    </ScrollBox>
  );
}
