import { isLimitedDashboardCohort } from '~/experiments/isLimitedDashboardCohort';
import { filterSystemDashboardCardsForJourney } from '~/models/dashboard/filterSystemDashboardCardsForJourney';
import { mergeUserCardsWithSystemCards } from '~/models/dashboard/mergeUserCardsWithSystemCards';
import type { AbTestsState } from '~/state/slices/abtests/abtestsReducer';
import type { DashboardState } from '~/state/slices/dashboard/dashboardReducer';
import { systemDashboardCards } from './systemDashboardCards';

/**
 * Returns the cards that are available to the user in the card list, in the user's order. Includes
 * cards that the user has turned off.
 */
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
