/*
 * Asks the user to accept the terms and then finishes a sign-up that follows the creation of a
 * Velmor account. `I Agree` starts the request through the shared authentication helpers, which
 * also show the error if it fails. The two links in the footer open the documents outside this
 * flow and leave its state unchanged.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Button, FooterLinkInlineGroup, ScreenTitle } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { URLS } from '~/config/URLS';
import { useAppName } from '~/config/useAppName';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { logger } from '~/utilities/logger/logger';
import { AuthenticationPage } from '../parts/AuthenticationPage';

export function TermsAndPoliciesScreen() {
  const appName = useAppName();
  // The name of the current route, which tells the error handler where the failure happened.
  const { name: screen } = useRoute();
  const { handleSignupAfterVelmorAccountCreation, showGenericSSOError } = useAuthUtils();
  const [isLoading, setIsLoading] = useState(false);

  // The button keeps its spinner, because the user leaves this page in any case.
  const agree = async () => {
    // Set before the request starts, so the spinner covers the whole wait. Neither outcome resets
    // it.
    setIsLoading(true);
    try {
      // The `await` is needed: without it, a rejected promise would bypass the `catch`, and the
      // user would see no error.
      await handleSignupAfterVelmorAccountCreation();
    } catch (error) {
      trackEvent('Mobile Signup Page Error creating CV account after Velmor login');
      logger.warn('Could not create SSO account', { error });
      // A failure does not leave the user here to try again: `goToWelcome` is passed along with
      // the error.
      showGenericSSOError({ screen, goToWelcome: true });
    }
  };

  return (
    <AuthenticationPage
      footer={
        <>
          <FooterLinkInlineGroup
            alignment="center"
            inlineLinks={[
              {
                label: 'Terms of Use',
                accessibilityRole: 'link',
                onPress: () => void openExternalLink(URLS.TERMS_OF_SERVICE),
              },
              {
                label: 'Privacy Policy',
                accessibilityRole: 'link',
                onPress: () => void openExternalLink(URLS.PRIVACY),
              },
            ]}
          />
          <Button
            width="full-width"
            label="I Agree"
            isLoading={isLoading}
            onPress={() => void agree()}
          />
        </>
      }
    >
      <ScreenTitle
        title="Terms & Policies"
        description={`By signing up for ${appName}, you agree to our Terms Of Use and that you’ve read our Privacy Policy.`}
      />
    </AuthenticationPage>
  );
}
