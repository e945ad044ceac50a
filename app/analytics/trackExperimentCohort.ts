import { trackEvent } from './trackEvent';

/**
 * Tracks which variant of an experiment this device has. The names and ids are null, because the
 * app knows only the slugs.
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
