/** Always off, because the onboarding on Android has no step about widgets. */
export const useWidgetsOnboardingCohort = () => ({ isInFeature: false, fetching: false });
