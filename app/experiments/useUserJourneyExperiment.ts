/*
 * Derives two flags from the user's journey cohort; every value except `cut-waste-journey_off`
 * counts as a test cohort.
 */
import { isLimitedDashboardCohort } from './isLimitedDashboardCohort';
import { useAbTest } from './useAbTest';

export function useUserJourneyExperiment() {
  const cohort = useAbTest('userJourney');
  return {
    cohort,
    inAnyTestCohort: cohort !== 'cut-waste-journey_off',
    isLimitedDashboardCohort: isLimitedDashboardCohort(cohort),
  };
}
