import { trackEvent } from '~/analytics/trackEvent';
import { verifySSOEmailAndLink } from '~/api/verifySSOEmailAndLink';
import { undismiss } from '~/state/dismissibles/undismiss';
import { loginSSO } from '~/state/slices/session/loginSSO';
import { VerifyEmail } from './VerifyEmail';

interface Props {
  email: string;
  token: string;
  isLegacyOnboarding: boolean;
}

/**
 * Verifies the user’s email, links their account in this app to their Velmor account, and signs in.
 */
export function VerifyEmailThenLinkSSOScreen({ email, token, isLegacyOnboarding }: Props) {
  return (
    <VerifyEmail
      email={email}
      token={token}
      heading={isLegacyOnboarding ? 'Verify your email' : 'One last step...'}
      buttonText={isLegacyOnboarding ? 'Submit' : 'Verify my account'}
      onSubmit={async (proof) => {
        await verifySSOEmailAndLink(proof);
        trackEvent('Authentication Email verified');
        // Makes the app’s home screen show a message about the linked account once.
        undismiss('ssoSuccessModal');
        void loginSSO({ inputtedEmail: email, sessionKeepingOptions: 'both', userCreated: false });
      }}
    />
  );
}
