import { createBoundAction } from '~/api/createBoundAction';
import type { Credentials } from '~/api/login';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { getStore } from '~/state/store/getStore';
import { LOGIN_EMAIL_START } from './sessionActionTypes';
import { completeEmailLogin } from './signIn/completeEmailLogin';

const start = createBoundAction(LOGIN_EMAIL_START);
const complete = createBoundAction(LOGIN_EMAIL_COMPLETE, completeEmailLogin);

/** Signs in with a password. A failure stands in the slice's `loginError`. */
export async function loginEmail(
  { email, password }: Credentials,
  onSuccessfulEmailLogin?: () => void,
): Promise<void> {
  const sessionState = getStore().getState().session;
  if (sessionState.isLoggingInEmail) return;
  start();
  await complete({
    credentials: { email, password },
    sessionState,
    ...(onSuccessfulEmailLogin && { onSuccessfulEmailLogin }),
  }).catch(() => {});
}
