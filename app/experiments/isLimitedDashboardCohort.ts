/*
 * True for just two cohorts of the journey experiment; every other value gives false.
 */
import type { AbTestsState } from '~/state/slices/abtests/abtestsReducer';

export const isLimitedDashboardCohort = (cohort: AbTestsState['userJourney']): boolean =>
  cohort === 'cut-waste-journey_savings' || cohort === 'cut-waste-journey_spend';
