import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Whether a user is signed in. When a slow sign-in succeeds, check this first, because the user may
 * have completed another sign-in in the meantime.
 */
export const isSignedIn = (): boolean => Boolean(getState_UNSAFE()?.session.sessionId);
