import { createBoundAction } from '~/api/createBoundAction';
import { LOGIN_SSO_COMPLETE } from '~/api/sessionConstants';
import { getStore } from '~/state/store/getStore';
import { completeSsoLogin, type SsoLogin } from './signIn/completeSsoLogin';

const complete = createBoundAction(LOGIN_SSO_COMPLETE, completeSsoLogin);

/**
 * Starts the session once the hosted sign-in pages have provided the tokens. If that fails,
 * `completeSsoLogin` shows the error to the user.
 */
export async function loginSSO(options: SsoLogin): Promise<void> {
  const { session: sessionState, goals: goalState } = getStore().getState();
  await complete({ ...options, sessionState, goalState });
}
