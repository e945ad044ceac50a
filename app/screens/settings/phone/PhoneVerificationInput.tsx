/*
 * Bridges a form field and the modal that changes a phone number. The current value is formatted
 * for display and passed to the modal, and the completed number comes back through the field's
 * `onChange`.
 */
import { FauxInputWrapper, Input } from '~/component-library';
import { openClosableModal } from '~/navigation/helpers/openClosableModal';
import { Route } from '~/navigation/helpers/Route';
import { formatPhone } from './formatPhone';

interface Props {
  placeholder: string;
  formProps: { value: string; onChange: (number: string) => void };
  verificationCategory: string;
}

/**
 * Shows the phone number like an input field. Pressing it opens screens that change the number and
 * verify it with a code.
 */
export function PhoneVerificationInput({ placeholder, formProps, verificationCategory }: Props) {
  const phoneNumber = formatPhone(formProps.value);
  const changeNumber = (): void => {
    // `opening` is a promise for the function that closes the modal. `returnToParent` refers to it
    // before it is assigned, which works because the callback runs later, after the modal has been
    // opened.
    const opening = openClosableModal(Route.AppModal_PhoneNumber, {
      phoneNumber,
      verificationCategory,
      onCompleted: formProps.onChange,
      returnToParent: () => void opening.then((close) => close()),
    });
  };
  return (
    <FauxInputWrapper
      label="Phone Number"
      value={phoneNumber}
      placeholder={placeholder}
      accessibilityLabel="Phone Number input"
      accessibilityHint="Press to update your phone number on a new screen"
      accessibilityValue={{ text: phoneNumber }}
      onPress={changeNumber}
    />
  );
}

// Lets a form configure this field exactly like an ordinary phone number input.
PhoneVerificationInput.config = Input.Text.PhoneNumber.config;
