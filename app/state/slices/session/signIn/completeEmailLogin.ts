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
}

export async function completeEmailLogin({
  credentials,
  ...rest
}: EmailLogin): Promise<SignInAnswer> {
  const answer = await login(credentials);
  try {
    await afterLoggedIn({ ...rest, answer, signedUp: false });
  } catch (error) {
    logger.error(
      `afterLoggedInError (LOGIN_EMAIL_COMPLETE) User#${answer.userId} for status=${answer.status}`,
      { error },
    );
    abandonSignIn();
    throw error;
  }
  return answer;
}
