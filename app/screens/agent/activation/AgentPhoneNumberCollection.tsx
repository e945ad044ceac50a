/*
 * Asks for a phone number, has a code sent to it and then lets the flow go on. The footer button
 * submits the form, whose handler formats the number, hands it to the parent and requests the
 * code. A failure to send appears below the field and is cleared by the next edit or submission.
 */
import { useState } from 'react';
import { Input, isPhoneNumberValid, Text, useForm } from '~/component-library';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { Error } from '../phone/Error';
import { RotaryPhone } from '../drawings';
import { AGENT_PRODUCT_DISPLAY_NAME, AgentStep } from './AgentStep';

interface Props {
  phoneNumber: string | undefined;
  setPhoneNumber: (phoneNumber: string) => void;
  /** Called after a code has been sent to the number. */
  onContinue: () => void;
  onActivateLater: () => void;
}

export function AgentPhoneNumberCollection({
  phoneNumber,
  setPhoneNumber,
  onContinue,
  onActivateLater,
}: Props) {
  const [error, setError] = useState<string>();
  const { sendCode } = useVerifyPhoneNumber({
    verificationCategory: 'ChatBot',
    onVerificationError: setError,
  });
  // A number that is handed in fills the field only if it is valid; otherwise the field starts
  // empty.
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      number: Input.Text.PhoneNumber.config({
        required: 'Please enter a phone number',
        validateOnChange: false,
        initialValue:
          phoneNumber && isPhoneNumberValid(phoneNumber) ? formatPhoneNumber(phoneNumber) : '',
      }),
    },
    onSubmit: async (values) => {
      const number = formatPhoneNumber(values.number);
      setError(undefined);
      // The parent gets the number before the code is sent, so it already has it when `onContinue`
      // runs, and keeps it even if sending fails.
      setPhoneNumber(number);
      // The empty second handler keeps a failed send from rejecting the submission, since the
      // message for the user comes through `onVerificationError`. It doesn't cover errors thrown
      // by `onContinue` itself.
      await sendCode(number).then(onContinue, () => {});
    },
  });
  return (
    <AgentStep
      title="Confirm your phone number"
      description={`Your ${AGENT_PRODUCT_DISPLAY_NAME} talks to you by text. We’ll send a code to make sure this number is yours.`}
      picture={<RotaryPhone size={112} />}
      pictureLabel="Phone icon"
      button={{ label: 'Continue', isLoading: isSubmitting, onPress: () => void handleSubmit() }}
      onActivateLater={onActivateLater}
    >
      <Input.Text.PhoneNumber
        formProps={formProps.number}
        label="Phone Number"
        returnKeyType="done"
        autoFocus={!phoneNumber}
        onUpdate={() => setError(undefined)}
      />
      <Error message={error} />
      <Text.CaptionRegular color="qz-color-text-subtle">
        By continuing you accept the {AGENT_PRODUCT_DISPLAY_NAME}’s terms and agree to get texts
        from Velmor Money. Message and data rates may apply.
      </Text.CaptionRegular>
    </AgentStep>
  );
}
