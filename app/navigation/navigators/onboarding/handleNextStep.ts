import { returnToHome } from '~/navigation/helpers/returnToHome';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { setOnboardingStepCompleted } from '~/state/slices/onboarding/setOnboardingStepCompleted';
import { getStore } from '~/state/store/getStore';
import { logger } from '~/utilities/logger/logger';
import {
  joinAgentTierMvpExperiment,
  joinAgentTierOnboardingIterationExperiment,
} from './agentTierExperiments';
import { OnboardingSequenceStepToRoute, type StepRoute } from './OnboardingSequenceStepToRoute';

export interface Walk {
  navigate: (route: StepRoute) => void;
  currentStep: OnboardingStep;
  skipSteps?: readonly OnboardingStep[];
}

/** The route of the first of these steps that the user is to see. */
export async function findEligibleRoute(
  steps: readonly OnboardingStep[],
): Promise<StepRoute | null> {
  for (const step of steps) {
    const { route, checkEligible } = OnboardingSequenceStepToRoute[step];
    if (!route) continue;
    try {
      if (!checkEligible || (await checkEligible())) return route;
    } catch (error) {
      logger.error(`Failed eligibility check on route ${route}`, { error });
    }
  }
  return null;
}

export async function openStepAfter({ navigate, currentStep, skipSteps = [] }: Walk) {
  const { sequence } = getStore().getState().onboarding;
  const position = sequence.indexOf(currentStep);
  const rest = position < 0 ? [] : sequence.slice(position + 1);
  const route = await findEligibleRoute(rest.filter((step) => !skipSteps.includes(step)));
  if (route) navigate(route);
  else await returnToHome();
}

/** Records the step that has ended and opens the next one, or the home. */
export async function handleNextStep(walk: Walk): Promise<void> {
  setOnboardingStepCompleted(walk.currentStep);
  if (walk.currentStep === OnboardingStep.linkAccounts) {
    try {
      if (await joinAgentTierMvpExperiment()) await joinAgentTierOnboardingIterationExperiment();
    } catch (error) {
      logger.error('Failed to execute an agent tier experiment cohort query', { error });
    }
  }
  await openStepAfter(walk);
}
