import { isLimitedDashboardCohort } from '~/experiments/isLimitedDashboardCohort';
import { filterSystemDashboardCardsForJourney } from '~/models/dashboard/filterSystemDashboardCardsForJourney';
import { mergeUserCardsWithSystemCards } from '~/models/dashboard/mergeUserCardsWithSystemCards';
import type { AbTestsState } from '~/state/slices/abtests/abtestsReducer';
import type { DashboardState } from '~/state/slices/dashboard/dashboardReducer';
import { systemDashboardCards } from './systemDashboardCards';

/** The cards of the column that this user is offered, on or off, in the user's order. */
export function getOfferedDashboardCards(
  userCardsMap: DashboardState['userDashboardCardsConfig'],
  userJourney: AbTestsState['userJourney'],
) {
  const isLimited = isLimitedDashboardCohort(userJourney);
  return mergeUserCardsWithSystemCards({
    userCardsMap,
    isLimitedDashboardCohort: isLimited,
    sortedSystemCards: filterSystemDashboardCardsForJourney({
      systemDashboardCards,
      isLimitedDashboardCohort: isLimited,
    }),
  });
}
