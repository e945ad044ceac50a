/*
 * Sends the credentials, then runs the steps that follow an accepted sign-in. If those steps fail,
 * it closes the new session and rethrows the error.
 */
import { login, type Credentials } from '~/api/login';
import type { SignInAnswer } from '~/api/SignInAnswer';
import { logger } from '~/utilities/logger/logger';
import type { SessionState } from '../sessionState';
import { abandonSignIn } from './abandonSignIn';
import { afterLoggedIn } from './afterLoggedIn';

export interface EmailLogin {
  credentials: Credentials;
  sessionState: SessionState;
  onSuccessfulEmailLogin?: () => void;
  isCancelled: () => boolean;
}

export async function completeEmailLogin({
  credentials,
  ...rest
}: EmailLogin): Promise<SignInAnswer> {
  const answer = await login(credentials);
  if (rest.isCancelled()) return answer;
  try {
    await afterLoggedIn({ ...rest, answer, signedUp: false });
  } catch (error) {
    // Calling off the sign-in also makes `afterLoggedIn` throw, and that is not worth an error
    // log.
    if (!rest.isCancelled()) {
      logger.error(
        `afterLoggedInError (LOGIN_EMAIL_COMPLETE) User#${answer.userId} for status=${answer.status}`,
        { error },
      );
    }
    // The id keeps a newer sign-in's session from being closed.
    abandonSignIn(answer.session);
    throw error;
  }
  return answer;
}
