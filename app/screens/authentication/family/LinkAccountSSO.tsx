/*
 * Shows the Velmor login and, once it succeeds, sends a code to the user's email and opens the
 * page that asks for it. The linking itself happens later, in VerifyEmailThenLinkSSOScreen. If the
 * code cannot be sent, or the service reports that this way is not available, the user gets an
 * error instead.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getAuthStatus } from '~/api/getAuthStatus';
import { sendOtp } from '~/api/sendOtp';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { VelmorLogin } from '../hostedPages/VelmorLogin';
import type { VerifyEmailParams } from '../logIn/findWayToSignIn';

interface Props {
  email: string;
  isLegacyOnboarding: boolean;
  onRequestClose: () => void;
  navigateToVerifyEmailThenLinkSSO: (params: VerifyEmailParams) => void;
}

/**
 * Shared by both failure paths, so that they lead to the same place. The first one adds its own
 * message.
 */
const FAILURE = { screen: Route.AuthenticationModal_LinkAccountSSO, goToWelcome: true };

/** Signs in to the user’s Velmor account, to which their account in this app will be linked. */
export function LinkAccountSSO({
  email,
  isLegacyOnboarding,
  onRequestClose,
  navigateToVerifyEmailThenLinkSSO,
}: Props) {
  const { showGenericSSOError } = useAuthUtils();

  const proveEmail = async () => {
    // Asks to close before the requests start, so this happens whether they succeed or fail.
    onRequestClose();
    try {
      const { vaidAvailable } = await getAuthStatus();
      if (vaidAvailable) {
        // The token belongs to the code just sent, and both are needed to verify the email.
        const token = await sendOtp({ email });
        navigateToVerifyEmailThenLinkSSO({ email, token, isLegacyOnboarding });
        return;
      }
      trackEvent('Mobile Signup Page Vaid used for login was not available');
      showGenericSSOError({
        ...FAILURE,
        errorMessage: 'Account already exists, please log in instead.',
      });
    } catch (error) {
      trackEvent('Mobile Signup Page Error linking V$ account after Velmor login');
      logger.error('Error linking account after Velmor login', { error });
      showGenericSSOError(FAILURE);
    }
  };

  return <VelmorLogin email={email} onLogin={proveEmail} />;
}
