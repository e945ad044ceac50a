/*
 * Binds the action with which `onboardingReducer` starts onboarding and sets its steps.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { EnterOnboardingPayload } from './onboardingReducer';

export const enterOnboarding = createBoundAction<EnterOnboardingPayload>(
  'onboarding/ENTER_ONBOARDING',
);
