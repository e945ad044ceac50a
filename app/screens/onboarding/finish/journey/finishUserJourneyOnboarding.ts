import { returnToHome } from '~/navigation/helpers/returnToHome';
import { dismiss } from '~/state/dismissibles/dismiss';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { setOnboardingStepCompleted } from '~/state/slices/onboarding/setOnboardingStepCompleted';

/**
 * Completes the whole onboarding, because users who see their financial journey skip the remaining
 * steps.
 */
export async function finishUserJourneyOnboarding(): Promise<void> {
  setOnboardingStepCompleted(OnboardingStep.userJourney);
  setOnboardingStepCompleted(OnboardingStep.complete);
  dismiss('dashboardWelcome');
  await returnToHome();
}
