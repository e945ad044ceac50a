/*
 * Turns a completed single sign-on into a session of the app and reports the outcome as a value.
 * The session is requested first. Once that request has settled, the code checks whether the user
 * has left or another sign-in has won. Only then do the screens for staying signed in, the shared
 * work after a login and the storing of the email follow, in this order. An error in any of these
 * steps ends in one common cleanup, unless another sign-in has taken over by then.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { ApiError } from '~/api/ApiError';
import type { SignInAnswer } from '~/api/SignInAnswer';
import { startSSOSession } from '~/api/startSSOSession';
import {
  closeAuthenticationModal,
  openAuthenticationModal,
} from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import { getBiometricType } from '~/sso/localAuthentication/getBiometricType';
import { showBiometricsEnableScreen } from '~/sso/localAuthentication/showBiometricsEnableScreen';
import { showRememberMeScreen } from '~/sso/localAuthentication/showRememberMeScreen';
import { returnToWelcome } from '~/sso/returnToWelcome';
import { clearSsoTokens, watchSignIn } from '~/sso/ssoStore';
import { logger } from '~/utilities/logger/logger';
import { runLater } from '~/utilities/timing/runLater';
import type { GoalsState } from '../../goals/goalsReducer';
import { clearUsername } from '../../sso/clearUsername';
import { setUsername } from '../../sso/setUsername';
import { getOnboardingGoals } from '../getOnboardingGoals';
import type { SessionState } from '../sessionState';
import { abandonSignIn } from './abandonSignIn';
import { afterLoggedIn } from './afterLoggedIn';
import { isSignedIn } from './isSignedIn';

const FAILURE_SHEET_DELAY_MS = 500;
const PAGE = { pageName: 'login-sso' };

export interface SsoLogin {
  inputtedEmail?: string | undefined;
  /**
   * The ways to stay signed in that are offered before the session starts. If undefined, none are
   * offered.
   */
  sessionKeepingOptions?: 'both' | 'only-remember-me' | undefined;
  /**
   * Sent with the request for the session. It also decides whether the feelings about finances
   * from the goals state are recorded as a user trait.
   */
  userCreated: boolean;
  /**
   * If true, a failure leads to the welcome screen. Otherwise, handleFailure clears the username
   * and closes the login modal.
   */
  returnToWelcomeOnError?: boolean | undefined;
  bypassKeepSession?: boolean | undefined;
  /** Returns whether the user has left the sign-in. Called once the service has responded. */
  isCancelled?: () => boolean;
}

type Input = SsoLogin & { sessionState: SessionState; goalState: GoalsState };

/**
 * With 'both', the remember-me screen appears only if the user did not enable biometrics. With
 * 'only-remember-me', the comparison fails first, so the biometrics screen is not opened at all.
 */
async function offerToStaySignedIn(options: SsoLogin['sessionKeepingOptions']): Promise<void> {
  if (!options) return;
  if (options === 'both' && (await showBiometricsEnableScreen(PAGE)) === 'enabled') return;
  await showRememberMeScreen(PAGE);
}

/**
 * An answer with the status "ok" but without a session counts as a failure too. Both cases throw,
 * so the caller has one path for all failures.
 */
async function start(userCreated: boolean): Promise<SignInAnswer> {
  const answer = await startSSOSession({ userCreated });
  if (answer.status === 'ok' && answer.session) return answer;
  logger.error(`startSSOSession not ok status: ${answer.status}`);
  throw new Error(`The session did not start: ${answer.status}`);
}

async function finishSignIn(answer: SignInAnswer, input: Input): Promise<SignInAnswer> {
  const { userCreated, sessionState, goalState, inputtedEmail } = input;
  await offerToStaySignedIn(input.sessionKeepingOptions);
  if (getOnboardingGoals().signup_intent.includes('netWorth')) {
    trackEvent('Net Worth Signup Intent Selected');
  }
  try {
    await afterLoggedIn({ sessionState, answer, signedUp: userCreated, signupMethod: 'sso' });
  } catch (error) {
    // Logged here, where the user's id is known, and thrown again so that completeSsoLogin runs
    // its cleanup.
    logger.error(`afterLoggedInError (LOGIN_SSO_COMPLETE) User#${answer.userId}`, { error });
    throw error;
  }
  // Comes after afterLoggedIn, so a sign-in that fails there does not store the email.
  if (inputtedEmail) setUsername(inputtedEmail);
  if (userCreated) {
    setUserTraits(answer.userId, {
      feelingsAboutFinances: goalState.chosenFeelingsAboutFinance,
    });
  }
  return answer;
}

/**
 * After a failed sign-in, opens the screen where the user can try again, and explains the failure
 * there.
 */
async function handleFailure(error: unknown, input: Input): Promise<void> {
  logger.warn('loginSSOComplete error starting SSO session', { error });
  abandonSignIn();
  await clearSsoTokens();
  if (input.returnToWelcomeOnError) {
    await returnToWelcome();
  } else {
    clearUsername();
    await closeAuthenticationModal(Route.AuthenticationModal_LoginSSO);
  }
  // Only an ApiError with the status 404 selects the sheet about a missing account. The plain
  // Error that start throws selects the general sheet.
  const hasNoAccount = error instanceof ApiError && error.statusCode === 404;
  runLater(() => {
    void openAuthenticationModal(
      hasNoAccount
        ? Route.AuthenticationModal_NoVelmorMoneyAccount
        : Route.AuthenticationModal_SSOSessionInitFailure,
    );
  }, FAILURE_SHEET_DELAY_MS);
  // The sheet is already scheduled here, so a failing biometrics lookup can't prevent it.
  trackEvent('Authentication Failed to start SSO session', {
    method: (await getBiometricType()) ?? 'password',
    sessionKeepingOptions: input.sessionKeepingOptions,
    message: error instanceof Error ? error.message : String(error),
  });
}

export type SsoLoginResult = SignInAnswer | { status: 'error' };

/**
 * Starts the app's session after single sign-on. Never throws. If the status is "error", the user
 * has already seen the reason or has left the sign-in.
 */
export async function completeSsoLogin(input: Input): Promise<SsoLoginResult> {
  // Must be created before the request starts, so that it covers the whole wait.
  const isSameSignIn = watchSignIn();
  // If the user completes another sign-in while the service responds, the result of this sign-in is
  // ignored.
  const isOvertaken = () => isSignedIn() || !isSameSignIn();
  const starting = start(input.userCreated);
  // Waits without throwing, so that the check below also runs after a failed request. `starting`
  // stays rejected, and awaiting it in the try block throws the error there.
  await starting.catch(() => {});
  if (isOvertaken() || input.isCancelled?.()) {
    // After another sign-in, the tokens may belong to that one, so they are left alone.
    if (!isOvertaken()) await clearSsoTokens();
    return { status: 'error' };
  }
  try {
    // Without this await, a rejection of finishSignIn would bypass the catch block.
    return await finishSignIn(await starting, input);
  } catch (error) {
    // Checked again, because another sign-in can complete while finishSignIn waits for the user.
    if (isOvertaken()) return { status: 'error' };
    await handleFailure(error, input).catch((failure: unknown) => {
      logger.error('Error handling a failed single sign-on', { error: failure });
    });
    return { status: 'error' };
  }
}
