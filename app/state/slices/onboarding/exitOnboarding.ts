/*
 * Binds the `onboarding/EXIT_ONBOARDING` action, which has no payload type.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const exitOnboarding = createBoundAction('onboarding/EXIT_ONBOARDING');
