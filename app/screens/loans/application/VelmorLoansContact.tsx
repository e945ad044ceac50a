/*
 * Holds the form state of the contact step and leaves the drawing to `VelmorLoansContactUI`. The
 * fields start with `initialContact`, and a valid submission goes to `onContinue`.
 */
import { Input, useForm } from '~/component-library';
import type { LoanStepProps, VelmorLoansFormState } from '~/models/offers/VelmorLoansFormState';
import { VelmorLoansContactUI } from './VelmorLoansContactUI';

type Contact = 'firstName' | 'lastName' | 'emailAddress';

interface Props extends LoanStepProps<Contact | 'phoneNumber'> {
  initialContact: Pick<VelmorLoansFormState, Contact>;
}

/**
 * Rejects a name that consists only of spaces. The backend would reject it, too, but only after the
 * last step of the application.
 */
const nameField = (required: string, initialValue: string) =>
  Input.Text.config({ required, initialValue, extraValidate: (text) => !text.trim() && required });

export function VelmorLoansContact({ initialContact, onContinue }: Props) {
  const { formProps, values, isSubmitting, handleSubmit } = useForm({
    inputs: {
      firstName: nameField('First Name is required', initialContact.firstName),
      lastName: nameField('Last Name is required', initialContact.lastName),
      emailAddress: Input.Text.Email.config({
        required: 'Email Address is required',
        initialValue: initialContact.emailAddress,
      }),
    },
    // This step also has to supply `phoneNumber`, but it has no field for it, so it passes an
    // empty string.
    onSubmit: (contact) => onContinue({ ...contact, phoneNumber: '' }),
  });
  // The button is disabled only while a value is exactly empty. A first name of two spaces
  // therefore enables it, and the check in `nameField` then rejects the name.
  return (
    <VelmorLoansContactUI
      formProps={formProps}
      isDisabled={Object.values(values).includes('')}
      isSubmitting={isSubmitting}
      onSubmit={handleSubmit}
    />
  );
}
