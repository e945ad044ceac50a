/*
 * Shows the hosted login and, once it succeeds, asks the service for the state of the account. The
 * reply leads to one of three ends: an error that suggests logging in, the terms and policies, or
 * the welcome screen with an explanation about the username. A failed request ends in the generic
 * error.
 */
import { getAuthStatus } from '~/api/getAuthStatus';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { URLS } from '~/config/URLS';
import { showAuthenticationAlert } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { logger } from '~/utilities/logger/logger';
import { VelmorLogin } from '../hostedPages/VelmorLogin';

const FAILURE = { screen: Route.AuthenticationModal_CreateAccountSSO, goToWelcome: true };

const explainUsername = () =>
  showAuthenticationAlert({
    title: 'Oops...',
    message:
      'It looks like your username is incompatible with Velmor Money. To proceed, please change your Velmor username to an email address.',
    buttons: [
      {
        text: 'Change my username',
        variant: 'primary',
        onPress: () => openExternalLink(URLS.VELMOR_ACCOUNT_CHANGE_USERNAME),
      },
    ],
  });

/**
 * Signs in a user who has a Velmor account but is new to this app. Then checks whether the account
 * can also be used for this app.
 */
export function CreateSSOAccountScreen({ onRequestClose }: { onRequestClose: () => void }) {
  const { email, handleGoToTermsAndPolicies, handleResetToWelcome, showGenericSSOError } =
    useAuthUtils();

  const checkAccount = async () => {
    // Comes before the request, so that the login page is not left over the errors and screens
    // that follow.
    onRequestClose();
    try {
      const { vaidAvailable, validUsername } = await getAuthStatus();
      // Tested before the username, so an account that is already taken gets the advice to log in
      // even if its username is not valid either.
      if (!vaidAvailable) {
        showGenericSSOError({
          ...FAILURE,
          errorMessage: 'Account already exists, please log in instead.',
        });
      } else if (validUsername) {
        handleGoToTermsAndPolicies();
      } else {
        // The reset comes first, so that the alert opens over the welcome screen and not over a
        // screen that is about to go.
        handleResetToWelcome();
        await explainUsername();
      }
    } catch (error) {
      logger.warn('The status of the Velmor account is not known', { error });
      showGenericSSOError(FAILURE);
    }
  };

  return <VelmorLogin email={email ?? ''} onLogin={checkAccount} />;
}
