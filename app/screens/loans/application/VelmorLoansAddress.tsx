/*
 * Asks for a U.S. address as a step of the loan application. The form checks the fields, an effect
 * warns about states without offers, and a valid submission is converted to the application's
 * address format and handed to `onContinue`.
 */
import { useEffect } from 'react';
import { BannerInline, Box, Icon, Input, useForm } from '~/component-library';
import { AddressInputGroup } from '~/components/address/AddressInputGroup';
import { StaticCountry } from '~/components/address/AddressValue';
import { isEmptyAddress } from '~/components/address/isEmptyAddress';
import {
  findIneligibleState,
  isIneligibleState,
  validateState,
  validateStreet,
} from '~/models/offers/loanRules';
import type { LoanStepProps } from '~/models/offers/VelmorLoansFormState';
import { showAlert } from '~/navigation/helpers/showAlert';
import { validateNoPOBox } from '~/utilities/text/validateNoPOBox';
import { ContinueButton } from './ContinueButton';
import { StepScreenWrapper } from './StepScreenWrapper';

/**
 * Fixed props for the disabled “Country” field. It is not one of the form's inputs, so its change
 * handler does nothing and its text is not submitted.
 */
const COUNTRY = { value: 'United States', error: null, onChange: () => {} };

/**
 * Does nothing if `findIneligibleState` finds no match, so it can be called with whatever the
 * state field holds.
 */
function alertIfIneligible(code: string | null): void {
  const state = findIneligibleState(code);
  if (!state) return;
  void showAlert({
    title: 'Offers Not Available',
    message: `Unfortunately we are unable to offer loans to residents of ${state.name} at this time. We apologize for the inconvenience.`,
    buttons: [{ text: 'Close', variant: 'primary', closeOnPress: true }],
  });
}

export function VelmorLoansAddress({ onContinue }: LoanStepProps<'address'>) {
  // The `state`, `address_line_1` and `address_line_2` rules are added to the address group's own
  // configuration.
  const { formProps, values, isSubmitting, handleSubmit, updateValues, validateForm } = useForm({
    inputs: AddressInputGroup.FormConfig({
      allowAPOFPO: false,
      extraValidations: {
        state: validateState,
        address_line_1: validateStreet,
        address_line_2: validateNoPOBox,
      },
      validateBeforeSubmit: { state: true },
      validateOnChange: true,
      validateOnBlur: true,
    }),
    // Renames `state` to `state_province` and `zip` to `postal_code`, and passes the other lines
    // on as they are. A null state becomes an empty string. The country comes from
    // `StaticCountry`, not from the text on the screen.
    onSubmit: ({ state, zip, ...lines }) =>
      onContinue({
        address: {
          ...lines,
          state_province: state ?? '',
          postal_code: zip,
          country: StaticCountry,
        },
      }),
  });
  // Depends on the state alone, so typing in another field does not repeat the alert. Changing
  // from one ineligible state to another shows it again.
  useEffect(() => alertIfIneligible(values.state), [values.state]);

  // The button stays disabled for an ineligible state, so closing the alert does not let the user
  // go on.
  return (
    <StepScreenWrapper
      isScrollable
      isKeyboardAvoiding
      title="What's your address?"
      body={
        <Box ph={3} pb={2} gap={1.5}>
          <AddressInputGroup {...{ formProps, updateValues, validateForm }} />
          <Input.Text
            label="Country"
            disabled
            formProps={COUNTRY}
            indicator={<Icon name="lock" />}
          />
          <BannerInline
            mt={1}
            variant="informational"
            icon="info"
            body="Velmor Loans only offers personal loans to U.S. citizens and permanent U.S. resident aliens residing in the United States."
          />
        </Box>
      }
      footer={
        <ContinueButton
          isDisabled={isIneligibleState(values.state) || isEmptyAddress(values) || isSubmitting}
          isLoading={isSubmitting}
          onPress={handleSubmit}
        />
      }
    />
  );
}
