/*
 * Signs in with two actions: `start` marks the attempt as running, and `complete` carries the
 * outcome of `completeEmailLogin` to the store. While an attempt is running, a further call
 * returns at once.
 */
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
          // A cancelled attempt neither resolves nor rejects, so its promise stays pending, and so
          // does a caller that awaits it.
          if (!login.isCancelled()) settle(outcome);
        };
      completeEmailLogin(login).then(unlessCancelled(resolve), unlessCancelled(reject));
    }),
);

/**
 * Signs in with a password. If that fails, the session slice contains the message in `loginError`.
 * The result of a canceled sign-in is ignored.
 */
export async function loginEmail(
  { email, password }: Credentials,
  onSuccessfulEmailLogin?: () => void,
  isCancelled = () => false,
): Promise<void> {
  const sessionState = getStore().getState().session;
  if (sessionState.isLoggingInEmail) return;
  start();
  // The rejection is dropped here because the failed action has already brought the message to the
  // store.
  await complete({
    credentials: { email, password },
    sessionState,
    isCancelled,
    ...(onSuccessfulEmailLogin && { onSuccessfulEmailLogin }),
  }).catch(() => {});
}
