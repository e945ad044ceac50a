/*
 * Reports which cohort of an onboarding experiment the device joined, identified by slugs only.
 */
import { trackEvent } from './trackEvent';

export const trackAnonymousCohort = (experimentSlug: string, cohortSlug: string): void =>
  trackEvent('Onboarding Experiment Anonymous Cohort Joined', {
    experiment_slug: experimentSlug,
    cohort_slug: cohortSlug,
    type: 'device_cohort',
  });
