import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * On a slow network a sign-in may still be under way when its user has long come in another way.
 * What then arrives late must neither replace that session nor end it.
 */
export const isSignedIn = (): boolean => Boolean(getState_UNSAFE()?.session.sessionId);
