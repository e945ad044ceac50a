/*
 * Collects a phone number during the savings application and confirms it with a texted code. The
 * first screen compares the entered number with the user's already verified one: a match skips the
 * code, while another number starts a verification attempt. Both paths store the number in the
 * shared onboarding data, and the second screen reads it from there to check the code and to show
 * where it was sent. The second screen therefore relies on the first having stored the number.
 */
import { useState } from 'react';
import { Box, Input, isPhoneNumberValid, Link, Text, useForm } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useVerificationAutoSubmit } from '~/components/phone/useVerificationAutoSubmit';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import { TEXTED_CODE, VERIFICATION_CODE_LENGTH } from '~/components/phone/verificationCodeConfig';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { verifyPhoneNumberAttempt } from '~/mutations/phone/verifyPhoneNumberAttempt';
import { removeNonNumericCharacters } from '~/utilities/text/removeNonNumericCharacters';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';
import { maskPhoneNumber, tryFormatPhoneNumber } from './identityRules';
import { Step, type StepProps } from './Step';
import { ViewerPhoneDataDocument } from './ViewerPhoneData.generated';

const CONSENT =
  'By clicking "Continue," you are giving permission to be contacted at the phone number you provided by Velmor Money Inc, and the other Velmor companies. As part of our service, we may alert you of suspicious transactions, or other transactional account and application based events. We will not text you for sales or telemarketing. Standard message and data rates may apply.';

/**
 * Derives `fetching` from the absence of data, so a loaded viewer without a phone number counts as
 * finished, with a null number that is not verified.
 */
function useViewerPhoneData() {
  const [{ data }] = useQuery({ query: ViewerPhoneDataDocument, isEssential: true });
  return {
    phoneNumber: data?.viewer?.mobile_phone_number ?? null,
    isVerified: data?.viewer?.didVerifyMobilePhone ?? false,
    fetching: !data,
  };
}

export function HYSAOnboardingPhoneNumberScreen({
  onSkipVerification,
  ...props
}: StepProps & { onSkipVerification: () => void }) {
  const { data, updateData } = useHYSAOnboarding();
  const storedPhone = useViewerPhoneData();
  // A stored but unverified number becomes null here, so it is neither prefilled nor able to skip
  // the code.
  const verifiedNumber = storedPhone.isVerified
    ? tryFormatPhoneNumber(storedPhone.phoneNumber)
    : null;
  const { formProps, values, errors, handleSubmit, isSubmitting } = useForm({
    inputs: {
      phone: Input.Text.config({
        required: 'Phone number is required',
        initialValue: data.phoneNumber ?? verifiedNumber,
        onSubmitEditing: submit,
        extraValidate: (text) => !isPhoneNumberValid(text) && 'Please enter a valid phone number',
      }),
    },
    // The attempt is awaited before the number is stored. If it rejects, the onboarding data keeps
    // its former number, the user stays on this step, and `submit` hands the error to
    // `handleMutationError`.
    async onSubmit({ phone }) {
      const phoneNumber = phone.trim();
      // Both numbers pass through the same formatter, so they are compared in one notation.
      // Without the null check, an entry that formats to null would match a missing verified
      // number.
      const isVerified =
        verifiedNumber !== null && tryFormatPhoneNumber(phoneNumber) === verifiedNumber;
      if (!isVerified) await verifyPhoneNumberAttempt({ phoneNumber });
      updateData({ phoneNumber });
      (isVerified ? onSkipVerification : props.onContinue)();
    },
  });
  function submit(): void {
    void handleSubmit().catch(handleMutationError);
  }
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render.
  if (storedPhone.fetching) return <PageLoader />;

  return (
    <Step
      {...props}
      title="Enter your phone number"
      subtitle="We use phone authentication to help protect your account and keep your information secure."
      note={<Text.CaptionRegular color="qz-color-text-subtle">{CONSENT}</Text.CaptionRegular>}
      buttonLabel={isSubmitting ? 'Sending…' : 'Continue'}
      isDisabled={isSubmitting || !values.phone.trim() || Boolean(errors.phone)}
      onContinue={submit}
    >
      <Input.Text
        formProps={formProps.phone}
        type="phone"
        placeholder="Phone number*"
        autoFocus
        returnKeyType="done"
      />
    </Step>
  );
}

/**
 * Counts digits alone: with a length of 4, "12 34" is complete and "123" is not.
 */
const isComplete = (code: string) =>
  removeNonNumericCharacters(code).length === VERIFICATION_CODE_LENGTH;

export function HYSAOnboardingVerifyPhoneNumberScreen(props: StepProps) {
  const { phoneNumber } = useHYSAOnboarding().data;
  // The message of the last refused code, or null. Typing and submitting both clear it, so it does
  // not stand beside a newer code.
  const [refusal, setRefusal] = useState<string | null>(null);
  const { verifyCode, resendCode, canVerifyCode, isVerifying } = useVerifyPhoneNumber({
    phoneNumber,
    verificationCategory: 'HYSA',
    onVerificationSuccess: () => props.onContinue(),
    onVerificationError: setRefusal,
  });
  const { formProps, values, errors, handleSubmit, isSubmitting } = useForm({
    inputs: {
      code: Input.Text.config({
        required: 'Verification code is required',
        extraValidate: (code) => !isComplete(code) && 'Please enter a 4-digit code',
      }),
    },
    onSubmit({ code }) {
      setRefusal(null);
      return verifyCode(removeNonNumericCharacters(code));
    },
  });
  // Submits through the same `handleSubmit` as the button, so validation and the clearing of an
  // old refusal apply here too. `canSubmit` is false while a submission is running.
  useVerificationAutoSubmit({
    verificationCode: values.code,
    handleSubmit,
    canSubmit: !isSubmitting,
    canVerifyCode,
  });

  return (
    <Step
      {...props}
      title="Verify your phone number"
      subtitle={`Enter the 4-digit code sent to ${maskPhoneNumber(phoneNumber)} to confirm your phone number.`}
      buttonLabel={isVerifying ? 'Verifying…' : 'Verify'}
      isDisabled={isVerifying || isSubmitting || !isComplete(values.code) || Boolean(errors.code)}
      onContinue={() => void handleSubmit()}
    >
      <Box gap={2}>
        <Input.Text
          {...TEXTED_CODE}
          formProps={formProps.code}
          placeholder="Enter code"
          maxLength={VERIFICATION_CODE_LENGTH}
          autoFocus
          returnKeyType="done"
          onUpdate={() => setRefusal(null)}
        />
        {refusal ? (
          <Text.CaptionRegular accessibilityRole="alert" color="qz-component-input-text-error">
            {refusal}
          </Text.CaptionRegular>
        ) : null}
        <Link alignSelf="center" label="Resend code" onPress={resendCode} />
      </Box>
    </Step>
  );
}
