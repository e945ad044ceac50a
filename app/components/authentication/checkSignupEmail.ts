import { trackEvent } from '~/analytics/trackEvent';
import { checkSignupSSOEmail } from '~/api/checkSignupSSOEmail';
import { Route } from '~/navigation/helpers/Route';
import type { Names } from './AuthUtils';

/** Where a sign-up goes on, or why it can't. */
export type SignupEmailOutcome =
  | { route: Route.Authentication_SignInWithVelmor | Route.Authentication_VelmorSignup }
  | { errorMessage: string };

const REFUSALS = ['validation-error', 'email-unavailable'];

/** Asks the service before the hosted pages open, so that nobody fills them in for nothing. */
export async function checkSignupEmail(email: string, names: Names): Promise<SignupEmailOutcome> {
  trackEvent('Authentication Pre SSO signup check initiated');
  const { status, message } = await checkSignupSSOEmail({
    email,
    firstName: names.firstName,
    lastName: names.lastName,
  });
  trackEvent('Authentication Pre SSO signup check completed', { status });
  if (REFUSALS.includes(status)) return { errorMessage: message || 'Something went wrong' };
  return {
    route:
      status === 'velmor-account'
        ? Route.Authentication_SignInWithVelmor
        : Route.Authentication_VelmorSignup,
  };
}
