import { PhoneNumberVerification } from '../phone/PhoneNumberVerification';

/** The “Accept Terms” button shows a spinner until the promise from `onContinue` is settled. */
export const OnboardingChatbotBetaVerifyPhone = ({
  onContinue,
}: {
  onContinue: (phoneNumber: string) => unknown;
}) => <PhoneNumberVerification mobilePhoneNumberVerified={false} onContinue={onContinue} />;
