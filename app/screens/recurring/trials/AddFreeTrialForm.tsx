import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { withRequestKey } from '~/graphql/withRequestKey';
import { addTrial } from '~/mutations/recurring/addTrial';
import { TrialForm, type TrialPageProps } from './TrialForm';

export const AddFreeTrialForm = ({ onRequestClose, setNavigationOptions }: TrialPageProps) => (
  <TrialForm
    setNavigationOptions={setNavigationOptions}
    onRequestClose={onRequestClose}
    initial={{ reminderDate: DateTime.now().plus({ months: 1 }).toISODate() }}
    onSave={async (trial) => {
      await withRequestKey('addTrial', trial, addTrial);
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
