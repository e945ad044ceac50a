/**
 * Holds the cohort's identifier in one place for shared use.
 */
export const BONUSES_COHORT = 'financial-goals-bonuses-onboarding_on';
