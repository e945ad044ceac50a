/*
 * Sends a code to the user's email when they press Continue and opens the page where they enter
 * it. If sending fails, the user stays here, sees a toast and can press again.
 */
import { useState } from 'react';
import { sendOtp } from '~/api/sendOtp';
import { Toast } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import type { VerifyEmailParams } from '../logIn/findWayToSignIn';
import { FamilyIntroPage } from './FamilyIntroPage';

interface Props {
  email: string;
  navigateToVerifyEmailSSO: (params: VerifyEmailParams) => void;
}

/** Invites a user to create a Velmor account if their account in this app has no password. */
export function WelcomeToVelmorScreen({ email, navigateToVerifyEmailSSO }: Props) {
  const [isSending, setIsSending] = useState(false);

  const sendCode = async () => {
    if (isSending) return;
    // Disables the Continue button through isDisabled until the request ends.
    setIsSending(true);
    try {
      const token = await sendOtp({ email });
      // Passes on the token from sendOtp, which must accompany the code when it is verified.
      navigateToVerifyEmailSSO({ email, token, isLegacyOnboarding: false });
    } catch (error) {
      logger.warn('The code could not be sent', { error });
      Toast.show({ variant: 'warning', description: 'Something went wrong. Please try again' });
    } finally {
      // Also runs after success, so the button works again for a user who comes back.
      setIsSending(false);
    }
  };

  return (
    <FamilyIntroPage
      title="Welcome to Velmor!"
      isDisabled={isSending}
      onContinue={() => void sendCode()}
    >
      Get ready for an upgraded experience with a Velmor account – your all-access pass to
      everything in the Velmor family, from Velmor Money to Velmor Mortgage and beyond. To start,
      let’s verify your email.
    </FamilyIntroPage>
  );
}
