/*
 * Registers an account and then signs its user in. A refusal is reported and returned as an answer
 * with `errors`, and no sign-in step runs. Once the account exists, a failure in the sign-in steps
 * closes the session and is thrown to the caller.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { register, type SignUpFields } from '~/api/register';
import type { SignInAnswer } from '~/api/SignInAnswer';
import { getAppName } from '~/config/getAppName';
import { showAuthenticationAlert } from '~/navigation/helpers/authenticationModal';
import { navigateRoot } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import type { GoalsState } from '../../goals/goalsReducer';
import { transformGoals } from '../../goals/transformGoals';
import type { SessionState } from '../sessionState';
import { abandonSignIn } from './abandonSignIn';
import { afterLoggedIn } from './afterLoggedIn';

/**
 * Leaves out the two fields that `completeSignUp` fills in from the intents and goals.
 */
export type SignUpCredentials = Omit<SignUpFields, 'signup_intent' | 'signup_goals'>;

interface SignUp {
  credentials: SignUpCredentials;
  sessionState: SessionState;
  selectedGoalsState: GoalsState;
  signupIntents: readonly string[];
  existingAccountWarningDisplayed?: boolean | undefined;
}

function offerLogin(email: string): void {
  void showAuthenticationAlert({
    title: 'You already have an account',
    message: `The email address ${email} is already associated with a ${getAppName()} account. Tap below to log in instead.`,
    buttons: [
      {
        text: 'Log in',
        variant: 'primary',
        // Passes the email on to the login route.
        onPress: () => navigateRoot(Route.Authentication_LogIn, { email }),
      },
    ],
  });
}

function handleRefusal(errors: Record<string, string>, email: string): void {
  // Recognises an existing account by the message's wording, with case: "already exists" matches,
  // "Already exists" does not. If the service rewords it, the event says "Other" and no login is
  // offered.
  const isKnown = errors['email']?.includes('already exist') ?? false;
  trackEvent('Mobile Signup Page Server-side Error', {
    message: isKnown ? 'User already exists' : 'Other',
  });
  if (isKnown) offerLogin(email);
}

export async function completeSignUp({
  credentials,
  sessionState,
  selectedGoalsState,
  signupIntents,
  existingAccountWarningDisplayed,
}: SignUp): Promise<SignInAnswer> {
  const answer = await register({
    ...credentials,
    signup_intent: signupIntents,
    signup_goals: transformGoals(selectedGoalsState),
  });
  // Returned and not thrown, so that the reducer can store the messages by field. A thrown error
  // would leave at most one, under `form`.
  if (answer.errors) {
    handleRefusal(answer.errors, credentials.email);
    return answer;
  }
  // Sent before the sign-in steps, so it counts accounts whose sign-in then fails.
  trackEvent('Mobile Signup Page Account Created', {
    biometricToggleStatus: sessionState.touchIdEnabled ? 'on' : 'off',
    existingAccountWarningDisplayed: existingAccountWarningDisplayed === true,
  });
  if (signupIntents.includes('netWorth')) trackEvent('Net Worth Signup Intent Selected');
  try {
    // With `email` as the method, `afterLoggedIn` clears any single sign-on tokens instead of
    // syncing them.
    await afterLoggedIn({ sessionState, answer, signedUp: true, signupMethod: 'email' });
  } catch (error) {
    logger.error(`afterLoggedInError (SIGNUP_COMPLETE) User#${answer.userId}`, { error });
    abandonSignIn(answer.session);
    throw error;
  }
  // Reached only after the sign-in steps have succeeded.
  setUserTraits(answer.userId, {
    feelingsAboutFinances: selectedGoalsState.chosenFeelingsAboutFinance,
  });
  return answer;
}
