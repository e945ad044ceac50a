import { trackEvent } from './trackEvent';

/** The reports know experiments by slug; the other columns exist for a former source of cohorts. */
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
