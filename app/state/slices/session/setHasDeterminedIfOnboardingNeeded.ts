/*
 * Creates the action that sets `hasDeterminedIfOnboardingNeeded`, which `RESET_SESSION` puts back
 * to false.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_HAS_DETERMINED_IF_ONBOARDING_NEEDED } from './sessionActionTypes';

export const setHasDeterminedIfOnboardingNeeded = createBoundAction<boolean>(
  SET_HAS_DETERMINED_IF_ONBOARDING_NEEDED,
);
