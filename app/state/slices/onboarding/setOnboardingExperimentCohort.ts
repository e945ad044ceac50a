/*
 * Sends experiment variants, which the onboarding reducer merges into those already held.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setOnboardingExperimentCohort = createBoundAction<Record<string, string>>(
  'onboarding/SET_EXPERIMENT_COHORT',
);
