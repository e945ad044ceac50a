/*
 * Takes the code that was texted to a phone number and checks it through `useVerifyPhoneNumber`,
 * which receives `onCompleted` as its success callback. The code can be submitted with the button,
 * the keyboard or the auto-submit hook, and these paths meet in the form's `handleSubmit`. The
 * same verification hook supplies the action that sends a new code.
 */
import {
  Box,
  Button,
  Input,
  Link,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useForm,
} from '~/component-library';
import { useVerificationAutoSubmit } from '~/components/phone/useVerificationAutoSubmit';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import { TEXTED_CODE, verificationCodeConfig } from '~/components/phone/verificationCodeConfig';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useSetRightHeader } from './useSetRightHeader';

/**
 * The number form fills these in when it opens this screen, so the outcome goes back to whoever
 * started the flow.
 */
export interface PhoneVerification {
  phoneNumber: string;
  verificationCategory: string;
  onCompleted: (number: string) => void;
  onCancel: () => void;
}

export function VerifyPhoneNumberScreen(
  props: PhoneVerification & { setNavigationOptions: SetNavigationOptions },
) {
  const { phoneNumber, verificationCategory } = props;
  // The header's button leaves the flow through `onCancel`, without verifying anything.
  useSetRightHeader(props.onCancel, props.setNavigationOptions);
  const { resendCode, verifyCode, canVerifyCode, isVerificationComplete } = useVerifyPhoneNumber({
    phoneNumber,
    verificationCategory,
    onVerificationSuccess: props.onCompleted,
  });
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: { verificationCode: verificationCodeConfig() },
    // Returning the promise lets the form follow the check until it settles.
    onSubmit: ({ verificationCode }) => verifyCode(verificationCode),
  });
  const { verificationCode } = values;
  // Shares `handleSubmit` with the button. `canSubmit` is false during a submission, which tells
  // the hook not to start a second one for the same code.
  useVerificationAutoSubmit({
    verificationCode,
    handleSubmit,
    canSubmit: !isSubmitting,
    canVerifyCode,
  });

  // "Continue" stays disabled after a completed verification, so the same code isn't submitted
  // again while the screen is still visible. Resending has no such condition.
  const footer = (
    <Box mh={3} mt={2} gap={2}>
      <Button
        size="xLarge"
        label="Continue"
        isDisabled={isVerificationComplete || isSubmitting || !verificationCode}
        isLoading={isSubmitting}
        onPress={() => void handleSubmit()}
      />
      <Link alignSelf="center" label="Resend Code" onPress={resendCode} />
    </Box>
  );
  // Spaces in the number become non-breaking ones, so "(000) 000 0000" stays on one line within
  // the sentence.
  return (
    <ScrollBoxWithFooter_Deprecated
      keyboardShouldPersistTaps="handled"
      disableShadow
      footer={footer}
    >
      <Box p={3} gap={2}>
        <Text.HeadingRegular align="center" accessibilityRole="header">
          Enter verification code
        </Text.HeadingRegular>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
          A text was sent to{' '}
          <Text.ParagraphLarge weight="demibold">
            {phoneNumber.replaceAll(' ', '\u00A0')}
          </Text.ParagraphLarge>
          . Enter the verification code you just received. It'll expire in a few minutes.
        </Text.ParagraphLarge>
        <Input.Text.Numeric
          {...TEXTED_CODE}
          formProps={formProps.verificationCode}
          accessibilityLabel="Verification code"
          placeholder="0000"
          autoFocus
          submitBehavior="submit"
          fontSize={32}
          lineHeight={40}
          textAlign="center"
        />
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
