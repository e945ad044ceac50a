/**
 * Slugs of the experiment and its off variant, which `shouldReenterOnboarding` checks.
 */
export const RESUME_ONBOARDING = 'resume-onboarding';
export const RESUME_ONBOARDING_OFF = 'resume-onboarding_off';
