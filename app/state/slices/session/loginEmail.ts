import { createBoundAction } from '~/api/createBoundAction';
import type { Credentials } from '~/api/login';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import type { SignInAnswer } from '~/api/SignInAnswer';
import { getStore } from '~/state/store/getStore';
import { LOGIN_EMAIL_START } from './sessionActionTypes';
import { completeEmailLogin, type EmailLogin } from './signIn/completeEmailLogin';

const start = createBoundAction(LOGIN_EMAIL_START);
const complete = createBoundAction(
  LOGIN_EMAIL_COMPLETE,
  (login: EmailLogin) =>
    new Promise<SignInAnswer>((resolve, reject) => {
      const unlessCancelled =
        <Outcome>(settle: (outcome: Outcome) => void) =>
        (outcome: Outcome) => {
          if (!login.isCancelled()) settle(outcome);
        };
      completeEmailLogin(login).then(unlessCancelled(resolve), unlessCancelled(reject));
    }),
);

/**
 * Signs in with a password. A failure stands in the slice's `loginError`. What comes after it was
 * cancelled reaches nobody.
 */
export async function loginEmail(
  { email, password }: Credentials,
  onSuccessfulEmailLogin?: () => void,
  isCancelled = () => false,
): Promise<void> {
  const sessionState = getStore().getState().session;
  if (sessionState.isLoggingInEmail) return;
  start();
  await complete({
    credentials: { email, password },
    sessionState,
    isCancelled,
    ...(onSuccessfulEmailLogin && { onSuccessfulEmailLogin }),
  }).catch(() => {});
}
