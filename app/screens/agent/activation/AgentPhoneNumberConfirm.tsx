/*
 * Checks the code that was texted to the user and then enrolls them with the agent. Submitting the
 * form calls `verifyCode`, and the hook's success callback runs `enrol`, which leads to
 * `onSuccess` or `onIneligible`. If the enrollment throws, the user stays here and sees a message.
 * Verification and enrollment share one error state, which is cleared by an edit, a submission or
 * a resend.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Input, Link, useForm } from '~/component-library';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import {
  TEXTED_CODE,
  VERIFICATION_CODE_LENGTH,
  verificationCodeConfig,
} from '~/components/phone/verificationCodeConfig';
import { enrollUser } from '~/mutations/agent/enrollUser';
import { logger } from '~/utilities/logger/logger';
import { Error } from '../phone/Error';
import { RotaryPhone } from '../drawings';
import { AgentStep } from './AgentStep';

interface Props {
  phoneNumber: string | undefined;
  onSuccess: () => void;
  onIneligible: (refusal: { reason: string; result: string }) => void;
  onActivateLater: () => void;
}

/**
 * Stands in for a missing reason or result and is also the message after an exception.
 * `AgentPhoneNumberIneligible` has no title for it.
 */
const FAILED = 'Enrollment failed';

export function AgentPhoneNumberConfirm({
  phoneNumber,
  onSuccess,
  onIneligible,
  onActivateLater,
}: Props) {
  const [error, setError] = useState<string>();

  // If the enrollment fails, “Continue” repeats it without checking the code again, because each
  // code works only once.
  const enrol = async () => {
    try {
      // An answer without data doesn't throw: both fields then fall back to `FAILED`, and the user
      // is sent to `onIneligible`.
      const answer = (await enrollUser({})).data?.aiAgentEnrollUser;
      // A user who is already onboarded counts as a success, so a repeated enrollment that gets
      // this answer still moves on.
      if (answer?.result === 'Success' || answer?.result === 'AlreadyOnboarded') {
        trackEvent('User Verified Phone and Agent TOS');
        onSuccess();
      } else onIneligible({ reason: answer?.message ?? FAILED, result: answer?.result ?? FAILED });
    } catch (failure) {
      logger.error('Agent Phone number enrollment failed', { error: failure });
      setError(FAILED);
    }
  };

  // `enrol` hangs on the hook's callback, not on the form, so it can't start before the code is
  // accepted. `isVerificationComplete` then locks the field and removes the resend link.
  const { resendCode, verifyCode, canVerifyCode, isVerifying, isVerificationComplete } =
    useVerifyPhoneNumber({
      phoneNumber,
      verificationCategory: 'ChatBot',
      onVerificationSuccess: enrol,
      onVerificationError: setError,
    });
  const { formProps, values, handleSubmit } = useForm({
    inputs: { confirmationCode: verificationCodeConfig() },
    // The button's spinner follows `isVerifying` from the hook, not the state of this form.
    onSubmit: ({ confirmationCode }) => {
      setError(undefined);
      return verifyCode(confirmationCode);
    },
  });

  return (
    <AgentStep
      title="Confirm the code"
      description={`We sent a confirmation code${phoneNumber ? ` to ${phoneNumber}` : ''}. Please enter it below.`}
      picture={<RotaryPhone size={112} />}
      pictureLabel="Phone icon"
      button={{
        label: 'Continue',
        isDisabled: !values.confirmationCode || !canVerifyCode,
        isLoading: isVerifying,
        onPress: () => void handleSubmit(),
      }}
      onActivateLater={onActivateLater}
    >
      <Input.Text.Numeric
        {...TEXTED_CODE}
        formProps={formProps.confirmationCode}
        label="Code"
        placeholder="XXXX"
        accessibilityLabel="Confirmation code"
        maxLength={VERIFICATION_CODE_LENGTH}
        returnKeyType="done"
        autoFocus
        disabled={isVerificationComplete}
        onUpdate={() => setError(undefined)}
      />
      <Error message={error} />
      {!isVerificationComplete && (
        <Link
          alignSelf="flex-start"
          label="Resend code"
          onPress={() => {
            setError(undefined);
            resendCode();
          }}
        />
      )}
    </AgentStep>
  );
}
