/*
 * Supplies the shared trial form with what a new trial needs: a reminder date one month ahead and
 * a save step that adds the trial. Luxon clamps to the month's end, so 31 January gives the last
 * day of February.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { useOneAddition } from '~/graphql/useOneAddition';
import { addTrial } from '~/mutations/recurring/addTrial';
import { TrialForm, type TrialPageProps } from './TrialForm';

export function AddFreeTrialForm({ onRequestClose, setNavigationOptions }: TrialPageProps) {
  const addOne = useOneAddition();
  return (
    <TrialForm
      setNavigationOptions={setNavigationOptions}
      onRequestClose={onRequestClose}
      initial={{ reminderDate: DateTime.now().plus({ months: 1 }).toISODate() }}
      onSave={async (trial) => {
        // Awaited first, so a rejection skips the event, toast and closing, and reaches the form's
        // error handling.
        await addOne('addTrial', trial, addTrial);
        trackEvent('Track Trial Reminder Added', {
          amount: trial.amount,
          subscription_name: trial.service_name,
          service_name: trial.service_name,
          next_expected_date: trial.reminder_date,
        });
        Toast.show({ variant: 'success', description: 'Trial Reminder Added' });
        onRequestClose();
      }}
    />
  );
}
