import { PhoneNumberVerification } from '../phone/PhoneNumberVerification';

/**
 * If `onContinue` returns a promise, the “Accept Terms” button shows a spinner until the promise is
 * settled.
 */
export const OnboardingChatbotBetaVerifyPhone = ({
  onContinue,
}: {
  onContinue: (phoneNumber: string) => unknown;
}) => <PhoneNumberVerification mobilePhoneNumberVerified={false} onContinue={onContinue} />;
