import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Whether a user is signed in. On a slow network, the response to an earlier sign-in may arrive
 * after another one has succeeded. The late response must neither replace nor end the new session.
 */
export const isSignedIn = (): boolean => Boolean(getState_UNSAFE()?.session.sessionId);
