/*
 * Builds the form for editing a charge and saves it from the button in the header. `getInputs`
 * turns the subscription into field configurations, `useForm` holds the values, and a submission
 * either returns a field error or goes on to `saveSubscription`. Which fields appear depends on
 * the kind of charge: one with a liability preference shows a choice of amount in place of the
 * amount, schedule and dates.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Input, useForm } from '~/component-library';
import { CategoryInput } from '~/components/categories/CategoryInput';
import { useUnconfirmedFields } from '~/graphql/useUnconfirmedFields';
import { getChargeAmount } from '~/models/recurring/getAmountForSubscriptionType';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { HeaderSaveButtonManager } from '../HeaderSaveButtonManager';
import { capitalizeServiceType } from '../actions/serviceTypeWords';
import { DATE_LOOK, NAME_MAX_LENGTH } from '../add/manualBillInputs';
import { ChargeFormPage } from '../page/ChargeFormPage';
import { CARD_AMOUNT_OPTIONS, getFrequencyOptions, getTypeOptions } from './editOptions';
import { FakeInputBox } from './FakeInputBox';
import { PlainServiceLogo } from './PlainServiceLogo';
import { type EditedSubscription, saveSubscription } from './saveSubscription';

interface Props {
  subscription: EditedSubscription;
  onClose: () => void;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
}

/**
 * Configures every input, including those that the form does not render for this charge. Inputs
 * that are not rendered keep their initial values, so the submit handler cannot take a value as a
 * sign that the user saw the field.
 */
function getInputs(subscription: EditedSubscription) {
  const { service_type: type, frequency, liabilityPreference } = subscription;
  // Removes the sign, so the field starts with a positive number. The amount also sets the field's
  // minimum: for 90,000 it is min(1, 90,000) = 1, and for 0 it is 0.
  const amount = Math.abs(getChargeAmount(subscription));
  // Undefined if no next charge is known, which leaves the date field empty. The submit handler
  // checks for that case.
  const nextDate = subscription.nextCharge?.chargeDate;
  return {
    name: Input.Text.config({
      initialValue: getSubscriptionName(subscription),
      maxLength: NAME_MAX_LENGTH,
    }),
    type: Input.Select.config({ options: getTypeOptions(type), initialValue: type }),
    // If the amount is already 0, the user can keep it and still change the other fields.
    nextAmount: Input.Text.Currency.config({
      initialValue: amount,
      required: 'Required',
      minimum: Math.min(1, amount),
    }),
    frequency: Input.Select.config({
      options: getFrequencyOptions(frequency),
      initialValue: frequency,
    }),
    nextDate: Input.Date.config({ initialValue: nextDate }),
    startDate: Input.Date.config({ initialValue: subscription.start_date }),
    category: CategoryInput.config({
      initialValue: subscription.transactionCategory?.id,
      // The user can change an existing category, but not remove it.
      required: subscription.transactionCategory ? 'Required' : undefined,
    }),
    cardAmountPreference: Input.Select.config({
      options: CARD_AMOUNT_OPTIONS,
      initialValue: liabilityPreference?.paymentType,
    }),
  };
}

export function EditSubscriptionForm({ subscription, onClose, setNavigationOptions }: Props) {
  // `liabilityPreference` marks a charge whose amount and dates are not edited here, and `active`
  // decides whether the next date can be entered.
  const { service, liabilityPreference, isIncome, active } = subscription;
  // Lives as long as the form and is passed to each save, so a later attempt can take into account
  // changes whose outcome an earlier error left open.
  const unconfirmed = useUnconfirmedFields();
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: getInputs(subscription),
    // Returning an object with a field's name shows the error at that field and saves nothing. The
    // condition exempts inactive charges and those with a liability preference, whose forms have
    // no "Next date" field, so the error would have no place to appear and the user could not
    // resolve it.
    onSubmit: (values) =>
      // An active charge with a schedule needs a next date. Without one, it would count in totals,
      // but never appear as upcoming.
      active && !liabilityPreference && values.frequency && !values.nextDate
        ? { nextDate: 'Required' }
        : saveSubscription(subscription, values, unconfirmed, onClose),
  });

  // The service is shown for information and cannot be edited. Income has no type field, so its
  // type stays as loaded.
  return (
    <ChargeFormPage title={`Edit ${capitalizeServiceType(subscription.service_type)}`}>
      <HeaderSaveButtonManager
        setNavigationOptions={setNavigationOptions}
        inProgress={isSubmitting}
        onSave={() => void handleSubmit()}
      />
      {service && (
        <FakeInputBox
          label={isIncome ? 'Paid by' : 'Service'}
          value={service.name}
          logo={
            <PlainServiceLogo
              image={service.square_logo}
              name={service.name}
              color="qz-color-fill-alwaysDark"
              grayscale={!active}
            />
          }
        />
      )}
      <Input.Text label="Name" formProps={formProps.name} />
      {!isIncome && (
        <Input.Select label="Type" title="Type" disableClearingOfField formProps={formProps.type} />
      )}
      {liabilityPreference ? (
        <Input.Select
          label="Amount shown on due date"
          title="Show on due date"
          disableClearingOfField
          formProps={formProps.cardAmountPreference}
        />
      ) : (
        <>
          <Input.Text.Currency label="Next amount" formProps={formProps.nextAmount} />
          <Input.Select
            label="Schedule"
            title="Set schedule"
            disableClearingOfField
            formProps={formProps.frequency}
          />
          {active && <Input.Date label="Next date" {...DATE_LOOK} formProps={formProps.nextDate} />}
          <Input.Date label="Start date" {...DATE_LOOK} formProps={formProps.startDate} />
        </>
      )}
      <CategoryInput label="Category" formProps={formProps.category} />
    </ChargeFormPage>
  );
}
