/*
 * Gives components the user's card list, built from the saved settings and the `userJourney` test.
 * The memo returns the same array until one of these two changes.
 */
import { useMemo } from 'react';
import { useAbTest } from '~/experiments/useAbTest';
import { useRedux } from '~/state/store/useRedux';
import { getOfferedDashboardCards } from './getOfferedDashboardCards';

export function useDashboardCardsAPI() {
  const userCardsMap = useRedux((state) => state.dashboard.userDashboardCardsConfig);
  const userJourney = useAbTest('userJourney');
  return useMemo(
    () => getOfferedDashboardCards(userCardsMap, userJourney),
    [userCardsMap, userJourney],
  );
}

export type MergedDashboardCard = ReturnType<typeof useDashboardCardsAPI>[number];
