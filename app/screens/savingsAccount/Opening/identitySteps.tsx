/*
 * Asks for the applicant's legal name, home address and date of birth, one screen each. Every
 * screen starts its form from the stored answers, so going back shows what was entered, and on
 * submit it saves the new values before calling the flow's `onContinue`. The address should be
 * known before the date of birth, because the state decides the minimum age.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Box, Input, useForm, type TextFieldHandle } from '~/component-library';
import { AddressInputGroup } from '~/components/address/AddressInputGroup';
import { validateNoPOBox } from '~/utilities/text/validateNoPOBox';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';
import { getMinimumAgeForState, validateDateOfBirth, validateName } from './identityRules';
import { Step, type StepProps } from './Step';

export function HYSAOnboardingLegalNameScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  // The last name field's handle, set through `inputRefProp` when the field mounts. It is kept in
  // state so that a render follows and the form's callbacks see the current handle.
  const [lastName, setLastName] = useState<TextFieldHandle | null>(null);
  const { formProps, values, errors, handleSubmit } = useForm({
    inputs: {
      first: Input.Text.config({
        required: 'Legal first name is required',
        initialValue: data.legalFirstName,
        extraValidate: validateName,
        // Moves from the first field to the second with the keyboard's "next" key; the second
        // field's "done" key submits the form.
        onSubmitEditing: () => lastName?.focus(),
      }),
      last: Input.Text.config({
        required: 'Legal last name is required',
        initialValue: data.legalLastName,
        extraValidate: validateName,
        onSubmitEditing: submit,
      }),
    },
    onSubmit({ first, last }) {
      // `validateName` accepts surrounding spaces, so they are removed here, before the name is
      // stored.
      updateData({ legalFirstName: first.trim(), legalLastName: last.trim() });
      props.onContinue();
    },
  });
  // A function declaration is hoisted, which lets the form's inputs above refer to it.
  // `handleSubmit` is read only when it is called, after `useForm` has returned.
  function submit(): void {
    void handleSubmit();
  }
  return (
    <Step
      {...props}
      title="Great, let's start with your legal name"
      subtitle="Using your legal name allows us to securely verify your identity and keep your account protected."
      isDisabled={
        !values.first.trim() || !values.last.trim() || Boolean(errors.first ?? errors.last)
      }
      onContinue={submit}
    >
      <Box gap={2}>
        <Input.Text
          formProps={formProps.first}
          placeholder="Legal First Name"
          type="givenName"
          autoFocus
          returnKeyType="next"
        />
        <Input.Text
          formProps={formProps.last}
          placeholder="Legal Last Name"
          type="familyName"
          inputRefProp={setLastName}
          returnKeyType="done"
        />
      </Box>
    </Step>
  );
}

/**
 * Asks for a physical address. The first address line has an extra check against P.O. boxes, and
 * the button stays disabled until the street, city, state and zip are all filled in.
 */
export function HYSAOnboardingAddressScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  const { values, handleSubmit, formProps, updateValues, validateForm } = useForm({
    inputs: AddressInputGroup.FormConfig({
      initialAddress: data.address,
      extraValidations: { address_line_1: validateNoPOBox },
    }),
    onSubmit({ address_line_1: street, city, state, zip }) {
      // The form may hold no state, but the stored address requires a string. The form's
      // `address_line_1` is stored as `street`.
      updateData({ address: { street, city, state: state ?? '', zip } });
      props.onContinue();
    },
  });
  return (
    <Step
      {...props}
      title="Please enter your current address"
      subtitle="Enter your home address below, this must be a physical address and cannot be a P.O. box."
      isDisabled={!(values.address_line_1 && values.city && values.state && values.zip)}
      onContinue={() => void handleSubmit()}
    >
      <AddressInputGroup
        initialAddress={data.address}
        {...{ formProps, updateValues, validateForm }}
      />
    </Step>
  );
}

export function HYSAOnboardingDateOfBirthScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  // Without a stored address this falls back to the general minimum of 18.
  const minimumAge = getMinimumAgeForState(data.address?.state);
  // The latest birth date that is old enough. For a minimum age of 21, that is today's date 21
  // years ago.
  const latest = DateTime.now().minus({ years: minimumAge });
  // The stored ISO date is turned into the format that the field displays, so `1990-01-31` becomes
  // 01/31/1990. A null date is passed on as it is.
  const { values, errors, formProps, handleSubmit } = useForm({
    inputs: {
      dateOfBirth: Input.DatePicker.config({
        required: 'Date of birth is required',
        initialValue: data.dateOfBirth && DateTime.fromISO(data.dateOfBirth).toFormat('MM/dd/yyyy'),
        maxDate: latest.toISODate(),
        // Applies the same minimum age as `maxDate`, and supplies the message that names this age.
        extraValidate: (date) => validateDateOfBirth(date, minimumAge),
      }),
    },
    onSubmit({ dateOfBirth }) {
      updateData({ dateOfBirth });
      props.onContinue();
    },
  });
  return (
    <Step
      {...props}
      title="Enter your date of birth"
      subtitle="This helps us confirm eligibility to open a savings account."
      isDisabled={!values.dateOfBirth || Boolean(errors.dateOfBirth)}
      onContinue={() => void handleSubmit()}
    >
      <Input.DatePicker
        formProps={formProps.dateOfBirth}
        label="Date of birth"
        placeholder="MM/DD/YYYY"
        maxDate={latest.toJSDate()}
      />
    </Step>
  );
}
