/** Android's onboarding has no step about widgets. */
export const useWidgetsOnboardingCohort = () => ({ isInFeature: false, fetching: false });
