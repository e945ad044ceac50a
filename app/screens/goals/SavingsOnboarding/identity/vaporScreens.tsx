/*
 * Three form screens ask for an address, a date of birth and a Social Security Number inside one
 * shared layout, which adds the header and the Continue button. The first two keep their input in
 * a form, and the button submits that form; the third takes its validity from the input itself.
 * When a step is done, the screen calls the parent's `onFooterButtonPress` without arguments, so
 * the parent learns that the user went on but not what was entered.
 */
import { DateTime } from 'luxon';
import { useState, type ReactNode } from 'react';
import { Input, useForm } from '~/component-library';
import { AddressInputGroup } from '~/components/address/AddressInputGroup';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { useVgsCollect } from '~/components/identity/useVgsCollect';
import { VgsSsnInput } from '~/components/identity/VgsSsnInput';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import type { StepProps } from '../steps/StepProps';

// The steps in this file only test how many users would enter identity data. The app neither stores
// nor sends this data.

interface Props extends StepProps {
  onFooterButtonPress: () => void;
}

interface LayoutProps extends Props {
  title: string;
  subtitle: string;
  isComplete: boolean;
  children: ReactNode;
}

/**
 * Takes out the props that the header and the footer need and hands the rest, including the title,
 * the subtitle and the children, to `PrimaryLayout`.
 */
const IdentityStep = ({
  currentState,
  isComplete,
  onFooterButtonPress,
  ...layout
}: LayoutProps) => (
  <PrimaryLayout
    {...layout}
    headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step, {
      includeKYCVaporSteps: true,
    })}
    footer={
      <FooterButton label="Continue" isDisabled={!isComplete} onPress={onFooterButtonPress} />
    }
  />
);

export function LegalAddressVaporScreen(props: Props) {
  const { values, handleSubmit, formProps, updateValues, validateForm } = useForm({
    inputs: AddressInputGroup.FormConfig({ allowAPOFPO: true }),
    // Drops the submitted values on purpose. Passing the callback directly would hand it whatever
    // `useForm` gives to `onSubmit`.
    onSubmit: () => props.onFooterButtonPress(),
  });
  // The props after the spread replace those of the parent. If the spread came last, the button
  // would call the parent directly and skip `handleSubmit`.
  return (
    <IdentityStep
      {...props}
      title="Next, please enter your legal address."
      subtitle="Enter your home address below, this must be a physical address and cannot be a P.O. box."
      isComplete={Boolean(values.address_line_1 && values.city && values.state && values.zip)}
      onFooterButtonPress={() => void handleSubmit()}
    >
      <AddressInputGroup {...{ formProps, updateValues, validateForm }} />
    </IdentityStep>
  );
}

export function DateOfBirthVaporScreen(props: Props) {
  // The latest allowed birth date. Someone who turns 18 today was born on exactly this day and
  // passes; someone who turns 18 tomorrow does not. The picker also opens on this day.
  const latest = DateTime.now().minus({ years: 18 });
  const { values, formProps, handleSubmit } = useForm({
    inputs: {
      date: Input.DatePicker.config({
        required: 'Date of birth is required',
        // `toISODate` puts the year first, then month and day with leading zeros, so comparing
        // strings gives calendar order as long as `date` has the same format.
        extraValidate: (date) =>
          date > latest.toISODate() ? 'You must be at least 18 years old.' : null,
      }),
    },
    onSubmit: () => props.onFooterButtonPress(),
  });
  return (
    <IdentityStep
      {...props}
      title="Enter your date of birth."
      subtitle="This helps us confirm eligibility to open a savings account."
      isComplete={Boolean(values.date)}
      onFooterButtonPress={() => void handleSubmit()}
    >
      <Input.DatePicker
        formProps={formProps.date}
        label="Date of birth"
        placeholder="MM/DD/YYYY"
        initialPickerDate={latest.toJSDate()}
      />
    </IdentityStep>
  );
}

export function SocialSecurityNumberVaporScreen(props: Props) {
  const collector = useVgsCollect();
  // Starts as false, so Continue stays disabled until the input reports a valid number. There is
  // no form here, so the button uses the parent's callback from the spread props.
  const [isValid, setIsValid] = useState(false);
  return (
    <IdentityStep
      {...props}
      title="Enter your Social Security Number."
      subtitle="We require your Social Security Number to verify your identity, comply with federal banking regulations, and help protect against fraud."
      isComplete={isValid}
    >
      <VgsSsnInput collector={collector} onStateChange={(state) => setIsValid(state.isValid)} />
    </IdentityStep>
  );
}
