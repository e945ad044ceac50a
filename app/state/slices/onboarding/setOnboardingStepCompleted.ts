/*
 * Reports a finished onboarding step; the reducer ignores one that is already recorded.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { OnboardingStep } from './OnboardingStep';

export const setOnboardingStepCompleted = createBoundAction<OnboardingStep>(
  'onboarding/SET_STEP_COMPLETED',
);
