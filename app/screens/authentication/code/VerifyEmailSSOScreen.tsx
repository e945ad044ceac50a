/*
 * Connects the code page to the service for users who still need a Velmor account: it sends the
 * code and token for checking, then hands the token from the answer to the step that creates the
 * account.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { verifySSOEmail, type ProfileUpdateConfig } from '~/api/verifySSOEmail';
import { logger } from '~/utilities/logger/logger';
import { VerifyEmail } from './VerifyEmail';

export interface CreateVelmorPasswordParams {
  email: string;
  token: string;
  isLegacyOnboarding: boolean;
  profileUpdateConfig: ProfileUpdateConfig | undefined;
}

interface Props {
  email: string;
  token: string;
  isLegacyOnboarding: boolean;
  navigateToCreateVelmorPassword: (params: CreateVelmorPasswordParams) => void;
}

/** Verifies the user’s email before they create a Velmor account. */
export function VerifyEmailSSOScreen({
  email,
  token,
  isLegacyOnboarding,
  navigateToCreateVelmorPassword,
}: Props) {
  return (
    <VerifyEmail
      email={email}
      token={token}
      heading={isLegacyOnboarding ? 'Verify your email' : 'Check your email'}
      buttonText="Continue"
      onSubmit={async (proof) => {
        const answer = await verifySSOEmail(proof);
        trackEvent('Authentication Email verified');
        // This is the one status that leads on to creating an account. Throwing for another status
        // makes VerifyEmail show its general message and empty the field, because the error is not
        // an ApiError.
        if (answer.status !== 'profile-updates-required') {
          logger.error('Unexpected email verification status', { status: answer.status });
          throw new Error('Something went wrong');
        }
        // Passes on the token from the answer, not the one that was sent with the code.
        navigateToCreateVelmorPassword({
          email,
          token: answer.token,
          isLegacyOnboarding,
          profileUpdateConfig: answer.config,
        });
      }}
    />
  );
}
