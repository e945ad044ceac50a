/*
 * Builds the card models of the watchlist from the viewer's data. Each entry passes through
 * `getWatchListItemCardOrThrow`, and the add card goes last if it is requested. A missing viewer
 * gives no item cards.
 */
import { useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { getStandardThisMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import { getWatchListItemCardOrThrow } from './getWatchListItemCardOrThrow';
import type { WatchListCardModel } from './WatchListCardModel';
import { UseAllWatchListItems_ViewerFragmentDoc } from './WatchListItemCard.generated';

interface Options {
  viewer: FragmentType<typeof UseAllWatchListItems_ViewerFragmentDoc> | null | undefined;
  allowEditingWatchListItem?: boolean | undefined;
  allowNavigationToDetailScreens?: boolean | undefined;
  includeAddToWatchListItem?: boolean | undefined;
  navigateToAddToWatchList?: (() => void) | undefined;
}

/**
 * Asks for the period at each press, not when the cards are built, so memoized cards do not hold
 * on to an earlier month. Being outside the hook, it needs no place in the dependencies.
 */
const setTimePeriodToThisMonth = (): void => setTimePeriod(getStandardThisMonthPeriod());

/** Returns the cards of the user's watchlist, in the user's order. */
export function useAllWatchListItems({
  viewer,
  allowEditingWatchListItem = false,
  allowNavigationToDetailScreens = false,
  includeAddToWatchListItem = false,
  navigateToAddToWatchList,
}: Options): WatchListCardModel[] {
  const items = getFragment(UseAllWatchListItems_ViewerFragmentDoc, viewer)?.watchListItems;
  // The add card needs both the flag and a callback. If either is missing, this is `undefined` and
  // the list ends with the items.
  const handlePress = includeAddToWatchListItem ? navigateToAddToWatchList : undefined;
  // The slides and the scroll effect depend on the identity of this array. A caller that passes a
  // new `navigateToAddToWatchList` at each render causes a new array each time if the add card is
  // included.
  return useMemo(() => {
    const cards = (items ?? []).map((watchListItem) =>
      getWatchListItemCardOrThrow({
        watchListItem,
        allowEditingWatchListItem,
        allowNavigationToDetailScreens,
        setTimePeriodToThisMonth,
        source: allowNavigationToDetailScreens ? 'Dashboard' : 'Watchlist Editor',
      }),
    );
    return handlePress
      ? [...cards, { cardType: 'addToWatchlist', id: 'addToWatchlist', handlePress }]
      : cards;
  }, [items, allowEditingWatchListItem, allowNavigationToDetailScreens, handlePress]);
}
