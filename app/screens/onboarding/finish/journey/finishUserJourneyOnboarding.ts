import { returnToHome } from '~/navigation/helpers/returnToHome';
import { dismiss } from '~/state/dismissibles/dismiss';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { setOnboardingStepCompleted } from '~/state/slices/onboarding/setOnboardingStepCompleted';

/**
 * Ends onboarding, because this introduction to the user's financial journey replaces all later
 * steps.
 */
export async function finishUserJourneyOnboarding(): Promise<void> {
  setOnboardingStepCompleted(OnboardingStep.userJourney);
  setOnboardingStepCompleted(OnboardingStep.complete);
  dismiss('dashboardWelcome');
  await returnToHome();
}
