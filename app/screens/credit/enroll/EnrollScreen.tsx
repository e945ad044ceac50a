/*
 * Shows the form on which a user enters a name, an address, the last 4 digits of the SSN and a
 * date of birth to request a credit score. `useCreditScoreAddressForm` holds the values and
 * submits them; the screen binds its `formProps` to the inputs and passes its own options on.
 * Continue stays disabled while a value is empty or a submission runs.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Input, InputGroup, ScreenTitle } from '~/component-library';
import { StepPage } from './StepPage';
import {
  ADULT_AGE,
  type EnrollOptions,
  useCreditScoreAddressForm,
} from './useCreditScoreAddressForm';

export function EnrollScreen({
  description = 'Please complete the form below to request your score from Experian.',
  ...options
}: EnrollOptions & { description?: string }) {
  const { formProps, values, handleSubmit, isSubmitting, isValidating } =
    useCreditScoreAddressForm(options);
  // Fixed on the first render, so the picker's limits don't shift when the form renders again. The
  // picker opens `ADULT_AGE` years before this date.
  const [today] = useState(() => DateTime.now());
  return (
    <StepPage
      button={{
        label: 'Continue',
        isLoading: isSubmitting || isValidating,
        isDisabled: isSubmitting || Object.values(values).some((value) => !value),
        onPress: () => void handleSubmit(),
      }}
    >
      <ScreenTitle title="Get your credit score" description={description} />
      <InputGroup>
        <Input.Text label="First name" autoComplete="off" formProps={formProps.firstName} />
        <Input.Text label="Last name" autoComplete="off" formProps={formProps.lastName} />
        <Input.Address label="Address" placeholder="Tap to enter" formProps={formProps.address} />
        <Input.Text.Ssn
          label="Last 4 of SSN"
          size={6}
          autoComplete="off"
          formProps={formProps.ssn}
        />
        <Input.DatePicker
          label="DOB"
          size={6}
          maxDate={today.toJSDate()}
          initialPickerDate={today.minus({ years: ADULT_AGE }).toJSDate()}
          formProps={formProps.dob}
        />
      </InputGroup>
    </StepPage>
  );
}
