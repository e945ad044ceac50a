/*
 * Checks the code that was texted to the number. A code can be submitted with the button or by the
 * auto-submit hook, and both use the same `handleSubmit`. The result comes back through the
 * callbacks given to `useVerifyPhoneNumber`: success leaves the form through `onSuccess`, and
 * failure sets the message below the field. Typing or asking for a new code clears that message.
 */
import { useState } from 'react';
import { Box, Input, LinkInline, Text, useForm } from '~/component-library';
import { useVerificationAutoSubmit } from '~/components/phone/useVerificationAutoSubmit';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import {
  TEXTED_CODE,
  VERIFICATION_CODE_LENGTH,
  verificationCodeConfig,
} from '~/components/phone/verificationCodeConfig';
import { BaseScreen } from './BaseScreen';
import { Error } from './Error';
import { SubmitButton } from './SubmitButton';

interface Props {
  /**
   * Displayed with non-breaking spaces, so that the number is not split across two lines at a
   * space.
   */
  mobilePhoneNumber: string;
  onSuccess: () => void;
}

export function PhoneNumberVerificationForm({ mobilePhoneNumber, onSuccess }: Props) {
  // Holds the text that the hook passes to `onVerificationError`, which is shown as it is.
  const [error, setError] = useState<string>();
  const { verifyCode, resendCode, canVerifyCode } = useVerifyPhoneNumber({
    phoneNumber: mobilePhoneNumber,
    verificationCategory: 'ChatBot',
    onVerificationSuccess: onSuccess,
    onVerificationError: setError,
  });
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: { verificationCode: verificationCodeConfig() },
    onSubmit: ({ verificationCode }) => verifyCode(verificationCode),
  });
  // Covers both a running submission and a hook that cannot check a code at the moment. The button
  // shows either case as loading.
  const isDisabled = isSubmitting || !canVerifyCode;
  const { verificationCode } = values;
  // Submits a completed code without a press. `canSubmit` blocks this while the form is busy, so
  // that the same code is not sent twice at once.
  useVerificationAutoSubmit({
    verificationCode,
    handleSubmit,
    canSubmit: !isDisabled,
    canVerifyCode,
  });

  return (
    <BaseScreen
      footer={<SubmitButton label="Continue" isLoading={isDisabled} onSubmit={handleSubmit} />}
    >
      <Box gap={1}>
        <Text.HeadingSmall align="center" accessibilityRole="header">
          Enter verification code
        </Text.HeadingSmall>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
          A text was sent to{' '}
          <Text.ParagraphLarge weight="demibold">
            {mobilePhoneNumber.replaceAll(' ', '\u00A0')}
          </Text.ParagraphLarge>
          {". Enter the verification code you just received. It'll expire in a few minutes."}
        </Text.ParagraphLarge>
      </Box>
      <Box mv={3} gap={1}>
        <Input.Text.Numeric
          {...TEXTED_CODE}
          formProps={formProps.verificationCode}
          label="Verification Code"
          maxLength={VERIFICATION_CODE_LENGTH}
          autoFocus={!isDisabled && !verificationCode}
          returnKeyType="done"
          onUpdate={() => setError(undefined)}
        />
        <Error message={error} />
      </Box>
      <LinkInline
        align="center"
        color="qz-color-text-subtle"
        accessibilityHint="Resend verification code"
        onPress={() => {
          // The old message refers to the previous code and would be misleading next to a new one.
          setError(undefined);
          resendCode();
        }}
      >
        {"Didn't receive a code? "}
        <Text.WithLinkInline>Tap to resend</Text.WithLinkInline>.
      </LinkInline>
    </BaseScreen>
  );
}
