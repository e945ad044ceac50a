/*
 * Wraps each page of the signed-out sign-up in a full-screen frame with the page's own route and
 * connects it to the handlers from `useAuthUtils`. Most pages only pass a handler or nothing at
 * all, so what follows a page is decided outside this module. The page for a hosted Velmor sign-up
 * does more: once that sign-up is complete, it creates the app account, and on failure it reports
 * the error and then replaces the navigation history with the welcome page. Both Velmor pages need
 * an e-mail in the shared sign-up state and throw without it.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { ApiError } from '~/api/ApiError';
import { getLoginError } from '~/api/getLoginError';
import { isNetworkFailure } from '~/api/isNetworkFailure';
import { Toast } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../screenFor';
import { FullScreen } from './FullScreen';

/**
 * The page components are made once, at module level. If they were made during a render, React
 * would see a new component type each time and remount the page, which would lose its state.
 */
const SignUpContent = screenFor(Route.Authentication_SignUp);
const NameContent = screenFor(Route.Authentication_TellUsAboutYourself);
const EmailContent = screenFor(Route.Authentication_SignupEmail);
const SignInContent = screenFor(Route.Authentication_SignInWithVelmor);
const HostedSignUpContent = screenFor(Route.Authentication_VelmorSignup);
const TermsContent = screenFor(Route.Authentication_TermsAndPolicies);

export const SignUp = () => (
  <FullScreen route={Route.Authentication_SignUp}>
    <SignUpContent />
  </FullScreen>
);

export const TellUsAboutYourself = () => (
  <FullScreen route={Route.Authentication_TellUsAboutYourself}>
    <NameContent onSubmit={useAuthUtils().handleTellUsAboutYourself} />
  </FullScreen>
);

export const SignupEmail = () => (
  <FullScreen route={Route.Authentication_SignupEmail}>
    <EmailContent />
  </FullScreen>
);

export function SignInWithVelmor() {
  const { email, handleSignInWithVelmor } = useAuthUtils();
  // The check comes after the hook, so the hook runs on every render. It also narrows `email` to a
  // non-empty string for the page below.
  if (!email) throw new Error('The e-mail is missing');
  return (
    <FullScreen route={Route.Authentication_SignInWithVelmor}>
      <SignInContent email={email} onContinue={handleSignInWithVelmor} />
    </FullScreen>
  );
}

function reportFailedCreation(error: unknown): void {
  logger.error('Error creating Velmor Money account', { error });
  // Anything can be thrown, but only an `ApiError` has a response body here. The cast checks
  // nothing at runtime, so both fields are optional. After a lost connection, for example, the
  // event gets the status 'unknown' and the message 'none'.
  const body = (error instanceof ApiError ? error.responseBody : null) as {
    status?: string;
    message?: string;
  } | null;
  trackEvent('Mobile Signup Page Account Creation Failed', {
    sso: true,
    status: body?.status ?? 'unknown',
    message: body?.message ?? 'none',
    is_error: true,
  });
  Toast.show({
    variant: 'warning',
    title: 'Something went wrong',
    description: isNetworkFailure(error)
      ? (getLoginError(error) ?? '')
      : 'We were unable to create an account from the provided information. Please contact our support team for further assistance.',
  });
}

export function VelmorSignupSSO({ navigation }: ScreenProps) {
  const { email, names, handleSignupAfterVelmorAccountCreation } = useAuthUtils();
  if (!email) throw new Error('The e-mail is missing');
  // Handles a failure itself, so the hosted page isn't told about it. On success nothing is
  // navigated here.
  const createAccount = async () => {
    try {
      await handleSignupAfterVelmorAccountCreation();
    } catch (error) {
      reportFailedCreation(error);
      // Leaves the sign-up page. The user's Velmor account already exists, so the page can't create
      // it again.
      navigation.reset({ index: 0, routes: [{ name: Route.Authentication_Welcome }] });
    }
  };
  return (
    <FullScreen route={Route.Authentication_VelmorSignup}>
      <HostedSignUpContent
        email={email}
        names={names}
        navigation={navigation}
        onSignupComplete={createAccount}
      />
    </FullScreen>
  );
}

export const TermsAndPolicies = () => (
  <FullScreen route={Route.Authentication_TermsAndPolicies}>
    <TermsContent />
  </FullScreen>
);
