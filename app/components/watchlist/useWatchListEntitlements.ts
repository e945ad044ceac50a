/*
 * Derives the watchlist permissions from one experiment, so they switch together. Only `true`
 * turns them on, and the returned object stays the same until that changes.
 */
import { useMemo } from 'react';
import { useAbTest } from '~/experiments/useAbTest';

export function useWatchListEntitlements() {
  const isOn = useAbTest('watchListItemsRc1') === true;
  return useMemo(
    () => ({
      canViewWatchListsDashboard: isOn,
      canManageWatchListItemFromTransactionCategoryScreen: isOn,
      canManageWatchListItemFromTransactionTagScreen: isOn,
      canManageWatchListItemFromServiceScreen: isOn,
    }),
    [isOn],
  );
}
