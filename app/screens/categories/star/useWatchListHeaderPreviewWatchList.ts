import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getWatchListItemCardOrThrow } from '~/components/watchlist/getWatchListItemCardOrThrow';
import type { WatchListItemCardModel } from '~/components/watchlist/WatchListCardModel';
import { UseWatchListHeaderPreview_WatchListFragmentDoc } from './WatchListHeaderButton.generated';

/**
 * Returns the watchlist card of the screen's category, tag or merchant. The card exists even before
 * the user adds it to the watchlist.
 */
export function useWatchListHeaderPreviewWatchList(
  viewer: FragmentType<typeof UseWatchListHeaderPreview_WatchListFragmentDoc>,
): WatchListItemCardModel {
  const [watchListItem] = getFragment(
    UseWatchListHeaderPreview_WatchListFragmentDoc,
    viewer,
  ).watchListItemsPreview;
  if (!watchListItem) throw new Error('No preview watchlist item found.');
  return getWatchListItemCardOrThrow({
    watchListItem,
    allowEditingWatchListItem: false,
    allowNavigationToDetailScreens: false,
    setTimePeriodToThisMonth: () => {},
    source: 'Preview',
  });
}
