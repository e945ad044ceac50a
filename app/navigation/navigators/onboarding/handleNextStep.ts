/*
 * Moves the user along the onboarding sequence that the store holds. `handleNextStep` records the
 * completed step, `openStepAfter` cuts the sequence behind it, and `openFirstEligible` drops the
 * steps to skip and opens the route that `findEligibleRoute` returns. Steps passed over on the way
 * are not recorded as completed here.
 */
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
  skipSteps?: readonly OnboardingStep[] | undefined;
}

/** Returns the route of the first step that the user should see, or null if there is none. */
export async function findEligibleRoute(
  steps: readonly OnboardingStep[],
): Promise<StepRoute | null> {
  // Awaits the checks one by one, so no check runs for steps behind the first eligible one. A step
  // without a route, or whose check throws, is passed over.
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

export async function openFirstEligible(
  steps: readonly OnboardingStep[],
  { navigate, skipSteps = [] }: Omit<Walk, 'currentStep'>,
): Promise<void> {
  const route = await findEligibleRoute(steps.filter((step) => !skipSteps.includes(step)));
  if (route) navigate(route);
  else await returnToHome();
}

export function openStepAfter(walk: Walk): Promise<void> {
  const { sequence } = getStore().getState().onboarding;
  const position = sequence.indexOf(walk.currentStep);
  // In a sequence of three, the second step has position 1, and `slice(2)` leaves the third. A
  // missing step has position -1; without the test for it, `slice(0)` would start the whole
  // sequence again.
  return openFirstEligible(position < 0 ? [] : sequence.slice(position + 1), walk);
}

/**
 * Records that the current step is completed, and opens the next one. If none is left, returns to
 * home.
 */
export async function handleNextStep(walk: Walk): Promise<void> {
  setOnboardingStepCompleted(walk.currentStep);
  if (walk.currentStep === OnboardingStep.linkAccounts) {
    try {
      // Awaited before the walk goes on, so the eligibility checks start after these queries have
      // settled. A failure is logged and does not hold the user back.
      if (await joinAgentTierMvpExperiment()) await joinAgentTierOnboardingIterationExperiment();
    } catch (error) {
      logger.error('Failed to execute an agent tier experiment cohort query', { error });
    }
  }
  await openStepAfter(walk);
}
