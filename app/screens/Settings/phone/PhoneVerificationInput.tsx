/*
 * Draws a phone number field that can't be typed into: a press opens a modal where the number is
 * changed. The modal gets the form's onChange as its completion callback, so a new number flows
 * straight back into the form.
 */
import { FauxInputWrapper, Input } from '~/component-library';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatPhone } from './formatPhone';

interface Props {
  placeholder: string;
  formProps: { value: string; onChange: (number: string) => void };
  verificationCategory: string;
}

/** Shows a number that is changed, and proved by a code, on screens of its own. */
export function PhoneVerificationInput({ placeholder, formProps, verificationCategory }: Props) {
  // The formatted number is used for display, for accessibility and as the starting value of the
  // modal.
  const phoneNumber = formatPhone(formProps.value);
  return (
    <FauxInputWrapper
      label="Phone Number"
      value={phoneNumber}
      placeholder={placeholder}
      accessibilityLabel="Phone Number input"
      accessibilityHint="Press to update your phone number on a new screen"
      accessibilityValue={{ text: phoneNumber }}
      onPress={() =>
        void openModal(Route.AppModal_PhoneNumber, {
          phoneNumber,
          verificationCategory,
          onCompleted: formProps.onChange,
          returnToParent: () => void closeAppModal(Route.AppModal_PhoneNumber),
        })
      }
    />
  );
}

// Reuses the configuration of the regular phone input, so a form can treat this component as that
// kind of field.
PhoneVerificationInput.config = Input.Text.PhoneNumber.config;
