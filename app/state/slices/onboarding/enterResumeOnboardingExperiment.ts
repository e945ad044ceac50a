/*
 * Finds out which variant of the resume experiment the user gets, first from the store and then
 * from the service. It does not throw when the store or the query fails, so callers can rely on
 * getting a slug.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { logger } from '~/utilities/logger/logger';

import { getStore } from '../../store/getStore';
import { RESUME_ONBOARDING, RESUME_ONBOARDING_OFF } from './resumeOnboardingExperiment';
import { ResumeOnboardingExperimentDocument } from './ResumeOnboardingExperiment.generated';
import { setOnboardingExperimentCohort } from './setOnboardingExperimentCohort';

/**
 * Returns the user's variant of the experiment. Asks the service only if the store does not contain
 * the variant. After an error, returns `RESUME_ONBOARDING_OFF`.
 */
export async function enterResumeOnboardingExperiment(): Promise<string> {
  let known: string | undefined;
  try {
    known = getStore().getState().onboarding.experiments[RESUME_ONBOARDING];
  } catch (error) {
    logger.warn('Failed to retrieve onboarding state', { error });
    return RESUME_ONBOARDING_OFF;
  }
  if (known) return known;
  try {
    const { data, error } = await executeGraphQLQuery(ResumeOnboardingExperimentDocument);
    // Returns without saving, so the next call asks the service again. Other answers without a
    // cohort are saved as `RESUME_ONBOARDING_OFF`, and later calls use that value.
    if (error?.networkError) return RESUME_ONBOARDING_OFF;
    const slug = data?.viewer?.cohort?.slug ?? RESUME_ONBOARDING_OFF;
    setOnboardingExperimentCohort({ [RESUME_ONBOARDING]: slug });
    return slug;
  } catch (error) {
    logger.error('Failed to retrieve resume onboarding experiment cohort', { error });
    return RESUME_ONBOARDING_OFF;
  }
}
