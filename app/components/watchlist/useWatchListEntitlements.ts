import { useMemo } from 'react';
import { useAbTest } from '~/experiments/useAbTest';

/** Where the user gets to see watchlists. One experiment decides all of it. */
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
