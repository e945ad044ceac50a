import { useMemo } from 'react';
import { useUserJourneyExperiment } from '~/experiments/useUserJourneyExperiment';
import { filterSystemDashboardCardsForJourney } from '~/models/dashboard/filterSystemDashboardCardsForJourney';
import { mergeUserCardsWithSystemCards } from '~/models/dashboard/mergeUserCardsWithSystemCards';
import { useRedux } from '~/state/store/useRedux';
import { systemDashboardCards } from './systemDashboardCards';

/** The cards of the column that this user is offered, on or off, in the user's order. */
export function useDashboardCardsAPI() {
  const userCardsMap = useRedux((state) => state.dashboard.userDashboardCardsConfig);
  const { isLimitedDashboardCohort } = useUserJourneyExperiment();
  return useMemo(
    () =>
      mergeUserCardsWithSystemCards({
        userCardsMap,
        isLimitedDashboardCohort,
        sortedSystemCards: filterSystemDashboardCardsForJourney({
          systemDashboardCards,
          isLimitedDashboardCohort,
        }),
      }),
    [userCardsMap, isLimitedDashboardCohort],
  );
}

export type MergedDashboardCard = ReturnType<typeof useDashboardCardsAPI>[number];
