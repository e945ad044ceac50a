import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Whether a user is signed in. Check this when the response to a sign-in arrives. On a slow
 * network, the user may have signed in another way by then, and must stay signed in.
 */
export const isSignedIn = (): boolean => Boolean(getState_UNSAFE()?.session.sessionId);
