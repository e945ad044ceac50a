import { PhoneNumberVerification } from '../phone/PhoneNumberVerification';

/** "Accept Terms" stays busy until what `onContinue` answers has settled. */
export const OnboardingChatbotBetaVerifyPhone = ({
  onContinue,
}: {
  onContinue: (phoneNumber: string) => unknown;
}) => <PhoneNumberVerification mobilePhoneNumberVerified={false} onContinue={onContinue} />;
