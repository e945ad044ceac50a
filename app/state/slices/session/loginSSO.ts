import { createBoundAction } from '~/api/createBoundAction';
import { LOGIN_SSO_COMPLETE } from '~/api/sessionConstants';
import { getStore } from '~/state/store/getStore';
import { completeSsoLogin, type SsoLogin } from './signIn/completeSsoLogin';

const complete = createBoundAction(LOGIN_SSO_COMPLETE, completeSsoLogin);

/** Begins the session once the hosted pages have given their tokens. Never fails. */
export async function loginSSO(options: SsoLogin): Promise<void> {
  const { session: sessionState, goals: goalState } = getStore().getState();
  await complete({ ...options, sessionState, goalState });
}
