/*
 * Gathers what a sign-up needs from the Redux store and the signup intent store, and hands it to
 * the sign-up action. The returned promise also resolves after a failure, so callers must look at
 * the state to learn the outcome.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SIGNUP_COMPLETE } from '~/api/sessionConstants';
import { getStore } from '~/state/store/getStore';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { SIGNUP_START } from './sessionActionTypes';
import { completeSignUp, type SignUpCredentials } from './signIn/completeSignUp';

const start = createBoundAction(SIGNUP_START);
const complete = createBoundAction(SIGNUP_COMPLETE, completeSignUp);

/**
 * Signs up with a password. If the sign-up fails, `signupErrors` in the session slice contains the
 * messages.
 */
export async function signUp(
  credentials: SignUpCredentials,
  existingAccountWarningDisplayed?: boolean,
): Promise<void> {
  // Read before start() runs, so `complete` gets the session state from before the sign-up began.
  const { session: sessionState, goals: selectedGoalsState } = getStore().getState();
  if (sessionState.isSigningUp) return;
  start();
  await complete({
    credentials,
    sessionState,
    selectedGoalsState,
    signupIntents: useSignupIntentStore.getState().intents,
    existingAccountWarningDisplayed,
  }).catch(() => {});
}
