import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { setOnboardingStepCompleted } from '~/state/slices/onboarding/setOnboardingStepCompleted';
import { useRedux } from '~/state/store/useRedux';
import { openFirstEligible, type Walk } from './handleNextStep';

/**
 * Returns a function that completes a step and opens the next one. If the sequence does not contain
 * the step, opens the sequence's first step.
 */
export function useOnboardingHandleNextStep({ navigation }: { navigation: AppNavigation }) {
  const sequence = useRedux((state) => state.onboarding.sequence);
  return ({ currentStep, skipSteps }: Omit<Walk, 'navigate'>): Promise<void> => {
    setOnboardingStepCompleted(currentStep);
    return openFirstEligible(sequence.slice(sequence.indexOf(currentStep) + 1), {
      navigate: (route) => navigation.navigate(route),
      skipSteps,
    });
  };
}
