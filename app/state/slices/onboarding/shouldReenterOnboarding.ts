import { getStore } from '../../store/getStore';
import type { OnboardingState } from './onboardingReducer';
import { OnboardingStep } from './OnboardingStep';
import { RESUME_ONBOARDING, RESUME_ONBOARDING_OFF } from './resumeOnboardingExperiment';

/**
 * Whether to bring the user back to unfinished onboarding. Always false for users outside the
 * `resume-onboarding` experiment.
 */
export function shouldReenterOnboarding(
  onboarding: OnboardingState = getStore().getState().onboarding,
): boolean {
  const { experiments, continuedWithoutChecking, completedOnboardingSteps } = onboarding;
  const cohort = experiments[RESUME_ONBOARDING];
  if (!cohort || cohort === RESUME_ONBOARDING_OFF || continuedWithoutChecking) return false;
  return (
    completedOnboardingSteps.length > 0 &&
    !completedOnboardingSteps.includes(OnboardingStep.complete)
  );
}
