import { useMemo } from 'react';
import { useAbTest } from '~/experiments/useAbTest';

/** Returns where the user can see and manage watchlists. A single experiment decides all of it. */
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
