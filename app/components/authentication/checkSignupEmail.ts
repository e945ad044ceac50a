import { trackEvent } from '~/analytics/trackEvent';
import { checkSignupSSOEmail } from '~/api/checkSignupSSOEmail';
import { Route } from '~/navigation/helpers/Route';
import type { Names } from './AuthUtils';

/** The next screen of a sign-up, or the message that explains why the sign-up cannot continue. */
export type SignupEmailOutcome =
  | { route: Route.Authentication_SignInWithVelmor | Route.Authentication_VelmorSignup }
  | { errorMessage: string };

const REFUSALS = ['validation-error', 'email-unavailable'];

/**
 * Checks the e-mail address before the hosted sign-up pages open. Otherwise, a user might complete
 * these pages with an address that is already taken.
 */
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
