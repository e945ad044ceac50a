import { trackEvent } from './trackEvent';

/**
 * Reports identify these experiments by their slugs. The empty fields are columns for experiments
 * from another source.
 */
export const trackExperimentCohort = (experimentSlug: string, cohortSlug: string): void =>
  trackEvent('Experiment Cohort Joined', {
    experiment_name: null,
    experiment_id: null,
    experiment_slug: experimentSlug,
    cohort_name: null,
    cohort_id: null,
    cohort_slug: cohortSlug,
    type: 'device_cohort',
  });
