/*
 * Lets the user enter a new phone number and sends a code to it. The typed text and the known
 * number both pass through `toDisplayForm`, so they are compared in the same format. `onSubmit`
 * runs after the code was sent; a failed send shows a message and leaves the form open for another
 * try.
 */
import { useState } from 'react';
import { Box, Input, isPhoneNumberValid, ScreenTitle, useForm } from '~/component-library';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { useVerifyPhoneNumber } from '~/components/phone/useVerifyPhoneNumber';
import { BaseScreen } from './BaseScreen';
import { Error } from './Error';
import { SubmitButton } from './SubmitButton';

interface Props {
  mobilePhoneNumber?: string | null | undefined;
  /** Called after a code has been sent to the number. */
  onSubmit: (phoneNumber: string) => void;
}

/**
 * Missing and invalid numbers both become an empty string, so a truthy result means a valid
 * number.
 */
const toDisplayForm = (text: string | null | undefined) =>
  text && isPhoneNumberValid(text) ? formatPhoneNumber(text) : '';

export function PhoneNumberInputForm({ mobilePhoneNumber, onSubmit }: Props) {
  const initialValue = toDisplayForm(mobilePhoneNumber);
  const [error, setError] = useState<string>();
  // The hook is set up with the old number, which is why `sendCode` below is given the new one
  // explicitly.
  const { canSendCode, sendCode } = useVerifyPhoneNumber({
    phoneNumber: mobilePhoneNumber,
    verificationCategory: 'ChatBot',
    onVerificationError: () =>
      setError('We ran into an issue verifying your phone number. Please try again later.'),
  });
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      mobilePhoneNumber: Input.Text.PhoneNumber.config({
        initialValue,
        required: 'Please enter a phone number',
      }),
    },
    onSubmit: async (entered) => {
      const number = toDisplayForm(entered.mobilePhoneNumber);
      // Applies the button's rule again inside the handler: an unchanged number ends here without
      // a request or a call to `onSubmit`.
      if (number === initialValue) return;
      // Removes the message of an earlier attempt before the next one starts.
      setError(undefined);
      // The empty rejection handler ends the chain quietly, because the error text is set through
      // `onVerificationError`.
      await sendCode(number).then(
        () => onSubmit(number),
        () => {},
      );
    },
  });
  const isBusy = isSubmitting || !canSendCode;
  // Stays empty while the typed number is incomplete, which keeps the button disabled until the
  // number is valid.
  const entered = toDisplayForm(values.mobilePhoneNumber);

  return (
    <BaseScreen
      footer={
        <SubmitButton
          label="Continue"
          isDisabled={!entered || entered === initialValue}
          isLoading={isBusy}
          onSubmit={handleSubmit}
        />
      }
    >
      <ScreenTitle
        title={mobilePhoneNumber ? 'Update your phone number' : 'First, enter your phone number'}
        description="We'll text this number with your AI-powered financial guidance."
      />
      <Box mt={3} gap={1}>
        <Input.Text.PhoneNumber
          formProps={formProps.mobilePhoneNumber}
          label="Phone Number"
          accessibilityLabel="Phone Number"
          autoFocus={!isBusy}
          returnKeyType="done"
        />
        <Error message={error} />
      </Box>
    </BaseScreen>
  );
}
