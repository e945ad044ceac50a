/*
 * Keeps the names and the e-mail address in state for rendering and in a ref for the handlers, and
 * shares them through `AuthUtilsContext`. In a sign-up, the names are stored first. The submitted
 * address is then checked, and the outcome either opens a screen or sets the error message.
 * Creating or linking an account comes last and ends in `signIn`, which uses the stored address.
 */
import { CommonActions } from '@react-navigation/native';
import { useMemo, useRef, useState, type ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { createSSOAccount } from '~/api/createSSOAccount';
import { linkSSOAccount } from '~/api/linkSSOAccount';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import {
  openAuthenticationModal,
  showAuthenticationAlert,
} from '~/navigation/helpers/authenticationModal';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { paramsOf, type Opener } from '~/navigation/helpers/RouteParams';
import { returnToWelcome } from '~/sso/returnToWelcome';
import { loginSSO } from '~/state/slices/session/loginSSO';
import { setUserSegmentAnswer } from '~/state/stores/userSegment/setUserSegmentAnswer';
import type { AuthUtils, Names } from './AuthUtils';
import { AuthUtilsContext } from './AuthUtilsContext';
import { checkSignupEmail } from './checkSignupEmail';
import { SIGN_UP } from './SIGN_UP';

interface Props {
  /**
   * The `navigation` property of `SignedOutApp`, which contains all screens for signed-out users.
   */
  navigation: Pick<AppNavigation, 'dispatch'>;
  children: ReactNode;
}

/**
 * Both are optional because each step adds its own part: first the names, then the e-mail address.
 */
interface Gathered {
  names?: Names;
  email?: string;
}

const GENERIC_ERROR = 'We couldn’t sign you in. Please try again.';

/** Stores what the user enters while signing up, and opens the screen of the next step. */
export function AuthUtilsProvider({ navigation, children }: Props) {
  const [gathered, setGathered] = useState<Gathered>({});
  const [signupVelmorErrorMessage, setErrorMessage] = useState<string | null>(null);
  const segmentsSlug = useDeviceCohortSlug('user-segments-onboarding');
  // No group counts as off: `null` and `user-segments-onboarding_off` give false,
  // `user-segments-onboarding_on` gives true.
  const asksSegments = segmentsSlug !== null && !segmentsSlug.endsWith('_off');

  // A ref, so that a handler that has waited for a response still reads the latest input.
  const latest = useRef(gathered);
  const value = useMemo((): AuthUtils => {
    const gather = (more: Gathered) => {
      // Updates the ref before the state, so that code running before the next render already sees
      // the new input. Spreading keeps the parts gathered earlier.
      latest.current = { ...latest.current, ...more };
      setGathered(latest.current);
    };
    const goTo: Opener = (route, ...params) =>
      navigation.dispatch(CommonActions.navigate(route, paramsOf(params)));
    // Reads the address when the handler runs. It is `undefined` if none was submitted.
    const signIn = (userCreated: boolean) =>
      loginSSO({
        inputtedEmail: latest.current.email,
        sessionKeepingOptions: 'both',
        userCreated,
        returnToWelcomeOnError: true,
      });

    const submitEmail = async (email: string) => {
      const { names } = latest.current;
      // Needs `handleTellUsAboutYourself` to have run. The throw ends in the catch of
      // `handleSubmitSignupVelmorEmail` and comes before `gather`, so the address isn't stored.
      if (!names) throw new Error('Missing names');
      // Stored before the check, so even a refused address is passed on to the log-in screen.
      gather({ email });
      const outcome = await checkSignupEmail(email, names);
      if ('route' in outcome) goTo(outcome.route);
      else setErrorMessage(outcome.errorMessage);
    };

    return {
      names: gathered.names,
      email: gathered.email,
      signupVelmorErrorMessage,
      async handleSubmitSignupVelmorEmail({ email }) {
        // Removes the message of an earlier attempt, which would otherwise stay set during the
        // check.
        setErrorMessage(null);
        try {
          await submitEmail(email);
        } catch (error) {
          trackEvent('Authentication Pre SSO signup check failed with error', {
            message: error instanceof Error ? error.message : '',
          });
          setErrorMessage('Something went wrong');
        }
        // Runs after the catch, so a refused or failed check is followed by this event as well.
        trackEvent('Registration Terms accepted');
      },
      clearSignupVelmorErrorMessage: () => setErrorMessage(null),
      handleStartLogin: () => goTo(Route.Authentication_LogIn, { email: latest.current.email }),
      handleChooseSignupIntent: () => goTo(Route.Authentication_ChooseGoals),
      handleChooseSavingsGoal: () => goTo(Route.Authentication_ChooseSavingsGoal),
      handleChooseGoal: () =>
        goTo(asksSegments ? Route.Authentication_UserSegmentsFirstQuestion : SIGN_UP),
      handleChooseFirstUserSegment({ answer }) {
        // Answers can also be texts, so only a strict `true` skips the second question.
        if (answer !== true) return goTo(Route.Authentication_UserSegmentsSecondQuestion);
        // `true` means that the user is satisfied with their savings. An obstacle to saving that
        // they chose earlier no longer applies.
        setUserSegmentAnswer('savingsObstacle', null);
        return goTo(SIGN_UP);
      },
      handleChooseSecondUserSegment: () => goTo(SIGN_UP),
      handleTellUsAboutYourself({ firstName, lastName }) {
        gather({ names: { firstName, lastName } });
        goTo(Route.Authentication_SignupEmail);
      },
      handleSignInWithVelmor: () =>
        void openAuthenticationModal(Route.AuthenticationModal_CreateAccountSSO),
      async handleSignupAfterVelmorAccountCreation() {
        // Has to succeed before the sign-in. A rejection skips `signIn` and reaches the caller,
        // which has to handle it.
        await createSSOAccount();
        await signIn(true);
      },
      async linkAccountsAndLogin(token) {
        // A rejection skips the sign-in here too. The account already exists, hence
        // `signIn(false)`.
        await linkSSOAccount({ token });
        await signIn(false);
      },
      showGenericSSOError({ screen, goToWelcome, errorMessage = GENERIC_ERROR }) {
        trackEvent('Authentication Generic SSO error shown', { screen });
        // Not awaited, so the alert doesn't wait for the return to the welcome screen.
        if (goToWelcome) void returnToWelcome();
        void showAuthenticationAlert({
          title: 'Something went wrong',
          message: errorMessage,
          buttons: [{ text: 'OK', variant: 'primary' }],
        });
      },
      handleGoToTermsAndPolicies: () => goTo(Route.Authentication_TermsAndPolicies),
      handleResetToWelcome: () => void returnToWelcome(),
    };
  }, [asksSegments, gathered, navigation, signupVelmorErrorMessage]);

  return <AuthUtilsContext value={value}>{children}</AuthUtilsContext>;
}
