/*
 * Binds the `onboarding/MARK_CONTINUED_WITHOUT_CHECKING` action, which has no payload type.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const markContinuedWithoutChecking = createBoundAction(
  'onboarding/MARK_CONTINUED_WITHOUT_CHECKING',
);
