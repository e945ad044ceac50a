/*
 * Collects the details of a new bill and sends them in one mutation. The chosen service and the
 * selected transactions supply the first values for name and amount, and they also go into the
 * request to link the bill to them. After success the flow closes, the caller receives the bill
 * and a toast appears. After an error the form stays open, so the entries aren't lost.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Input, useForm } from '~/component-library';
import { isChosenService } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useOneAddition } from '~/graphql/useOneAddition';
import { addManualSubscription } from '~/mutations/recurring/addManualSubscription';
import { HeaderSaveButtonManager } from '../HeaderSaveButtonManager';
import { showSubscriptionSuccessToast } from '../actions/showSubscriptionSuccessToast';
import { ChargeFormPage } from '../page/ChargeFormPage';
import {
  ManualBillAmountInput,
  ManualBillScheduleInput,
  ManualBillStartDateInput,
  NAME_MAX_LENGTH,
} from './manualBillInputs';
import type { FormParams, ManualBillCreateParams } from './ManualBillParams';

/**
 * `assignToTransaction` is independent of the selected groups: it names one transaction by id,
 * whereas groups are sent by name.
 */
interface Props extends Pick<ManualBillCreateParams, 'onCreateManualBill' | 'assignToTransaction'> {
  routeParams: FormParams;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  onRequestClose: () => void;
}

/** The last step of adding a bill: asks for its amount, schedule and next date. */
export function ManualBillForm({
  routeParams: { service, selectedTransactions = [] },
  assignToTransaction,
  ...flow
}: Props) {
  const addOne = useOneAddition();
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({
        initialValue: service.name,
        required: 'Required',
        maxLength: NAME_MAX_LENGTH,
        // Rejects a name made only of spaces, which `trim` would turn into an empty one in the
        // request.
        extraValidate: (name) => name.trim() === '' && 'Required',
      }),
      amount: ManualBillAmountInput.config({
        initialValue: selectedTransactions.find(({ amount }) => amount > 0)?.amount,
      }),
      frequency: ManualBillScheduleInput.config(),
      nextDate: ManualBillStartDateInput.config(),
    },
    // Runs on submit with the form's current values, which may differ from the suggestions.
    onSubmit: async ({ name, amount, frequency, nextDate }) => {
      // `service_id` is sent only for a service chosen from the suggestions, and it stays the same
      // if the user then edits the name. A typed name that matches no choice goes out as
      // `service_name` alone.
      const input = {
        service_id: isChosenService(service) ? service._id : undefined,
        service_name: name.trim(),
        amount: amount!,
        frequency: frequency!,
        next_expected_date: nextDate,
        transactionNames: selectedTransactions.map((group) => group.normalized_name),
        transactionNodeIds: assignToTransaction ? [assignToTransaction] : [],
      };
      try {
        const { data } = await addOne('addManualSubscription', input, addManualSubscription);
        const bill = data?.addManualSubscription?.subscription;
        // Without a bill in the result there is nothing to hand to the caller, so the form stays
        // open and no success is reported.
        if (!bill) return;
        // The flow is asked to close before the callback runs, so whatever the caller does with
        // the bill comes after that request.
        flow.onRequestClose();
        flow.onCreateManualBill?.(bill);
        showSubscriptionSuccessToast({
          title: 'Added',
          message: `${input.service_name} is now on your list.`,
        });
      } catch (error) {
        handleMutationError(error, { alertTitle: `Could not add ${input.service_name}` });
      }
    },
  });

  return (
    <ChargeFormPage
      title="Bill details"
      description="Tell us what you pay, and when it’s due next."
    >
      <HeaderSaveButtonManager
        setNavigationOptions={flow.setNavigationOptions}
        inProgress={isSubmitting}
        onSave={() => void handleSubmit()}
      />
      <Input.Text label="Name" formProps={formProps.name} />
      <ManualBillAmountInput formProps={formProps.amount} />
      <ManualBillScheduleInput formProps={formProps.frequency} />
      <ManualBillStartDateInput formProps={formProps.nextDate} />
    </ChargeFormPage>
  );
}
