import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Whether a user is signed in. On a slow network, an old sign-in may end after the user has signed
 * in another way. It must then neither replace nor end the new session.
 */
export const isSignedIn = (): boolean => Boolean(getState_UNSAFE()?.session.sessionId);
