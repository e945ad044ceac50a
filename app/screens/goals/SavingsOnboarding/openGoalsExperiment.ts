/**
 * Turns an experiment slug into one of the known cohorts and treats a null, undefined or unknown
 * slug as `off`. The cohort type and the lookup are both derived from this object, so a new entry
 * here reaches both, and it counts as an "on" cohort.
 */
export const OpenGoalsInOnboardingExperiment = {
  off: 'financial-goals-open-goals-onboarding-funnel_off',
  interstitial: 'financial-goals-open-goals-onboarding-funnel_open-goals-interstitial',
  upsell: 'financial-goals-open-goals-onboarding-funnel_financial-goals-upsell',
  newIntro: 'financial-goals-open-goals-onboarding-funnel_new-intro-financial-goals-upsell',
} as const;

export type OpenGoalsCohort =
  (typeof OpenGoalsInOnboardingExperiment)[keyof typeof OpenGoalsInOnboardingExperiment];

export const matchOpenGoalsInOnboardingExperimentSlug = (
  slug: string | null | undefined,
): OpenGoalsCohort =>
  Object.values(OpenGoalsInOnboardingExperiment).find((known) => known === slug) ??
  OpenGoalsInOnboardingExperiment.off;

export const isInOpenGoalsInOnboardingOnCohort = (slug: string | null | undefined): boolean =>
  matchOpenGoalsInOnboardingExperimentSlug(slug) !== OpenGoalsInOnboardingExperiment.off;
