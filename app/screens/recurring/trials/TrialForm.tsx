/*
 * Holds the form that adding and editing a trial share. The caller provides starting values and
 * `onSave`; this code owns the inputs, the header buttons and the failure text. A press on save
 * runs `handleSubmit`, which passes the values to `onSubmit` and on to `onSave`; a rejection on
 * that path is turned into a message and shown on the page.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CombinedError } from '@urql/core';
import { useState } from 'react';
import { useForm } from '~/component-library';
import { ServiceAutocomplete } from '~/components/recurring/inputs/ServiceAutocomplete';
import {
  isChosenService,
  type ServiceOrQuery,
} from '~/components/recurring/inputs/serviceAutocompleteConfig';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { AddTrialInput } from '~/graphql/schema.generated';
import { useTellFailure } from '~/navigation/helpers/useTellFailure';
import { HeaderSaveButtonManager } from '../HeaderSaveButtonManager';
import {
  ManualBillAmountInput,
  ManualBillReminderDateInput,
  ManualBillScheduleInput,
} from '../add/manualBillInputs';
import { ChargeFormPage } from '../page/ChargeFormPage';
import { useCancelHeaderButton } from '../page/useCancelHeaderButton';

export interface TrialPageProps {
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  onRequestClose: () => void;
}

interface Props extends TrialPageProps {
  /**
   * Starting values only. A new trial gives just the date, while an edited one fills in the rest.
   */
  initial: {
    service?: ServiceOrQuery;
    reminderDate: string;
    frequency?: number | null;
    amount?: number | null;
  };
  /**
   * Must reject when saving fails, because that is how the form learns of it. On success the
   * callback itself closes the page; the form does not.
   */
  onSave: (trial: AddTrialInput) => Promise<void>;
}

/**
 * Picks the text to show for a failed save. `||` rather than `??` makes an empty parsed message
 * fall back to the general one as well.
 */
function describeFailure(error: unknown): string {
  if (error instanceof CombinedError)
    return parseGraphQLError(error)?.message || 'Something went wrong';
  return error instanceof Error ? error.message : String(error);
}

export function TrialForm({ initial, onSave, setNavigationOptions, onRequestClose }: Props) {
  useCancelHeaderButton(setNavigationOptions, onRequestClose);
  // Null means that there is no failure to show. Each submit that reaches `onSubmit` resets it, so
  // an old message does not linger during a retry.
  const [failure, setFailure] = useState<string | null>(null);
  const tellFailure = useTellFailure('Unable to save your free trial', setFailure);
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      service: ServiceAutocomplete.config({ initialValue: initial.service }),
      reminder_date: ManualBillReminderDateInput.config({ initialValue: initial.reminderDate }),
      frequency: ManualBillScheduleInput.config({ initialValue: initial.frequency || undefined }),
      amount: ManualBillAmountInput.config({ initialValue: initial.amount }),
    },
    onSubmit: async ({ service, reminder_date, frequency, amount }) => {
      setFailure(null);
      // These checks also narrow the types, as `onSave` takes no null here. A throw ends up in the
      // same `catch` as a failed save.
      if (amount === null) throw new Error('Amount is required but nullish');
      if (frequency === null) throw new Error('Frequency is required but nullish');
      // A service picked from the list sends its `_id` with its name; free text sends the name
      // alone, with `service_id` undefined.
      await onSave({
        service_name: service.name,
        service_id: isChosenService(service) ? service._id : undefined,
        amount,
        reminder_date,
        frequency,
      });
    },
  });

  return (
    <ChargeFormPage
      title="Track a Free Trial"
      description="Enter the details below for your free trial."
      failure={failure}
    >
      <HeaderSaveButtonManager
        setNavigationOptions={setNavigationOptions}
        inProgress={isSubmitting}
        onSave={() => void handleSubmit().catch((error) => tellFailure(describeFailure(error)))}
      />
      <ServiceAutocomplete placeholder="Service name (ex. Netflix)" formProps={formProps.service} />
      <ManualBillReminderDateInput formProps={formProps.reminder_date} />
      <ManualBillScheduleInput formProps={formProps.frequency} />
      <ManualBillAmountInput formProps={formProps.amount} />
    </ChargeFormPage>
  );
}
