/*
 * Loads one trial, then hands its values to the shared form, and saves changes through the edit
 * mutation. Until a trial end date is present a loader takes the form's place; if a settled result
 * has none, the user gets a warning and the page closes.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ScreenLoader, Toast } from '~/component-library';
import { useFormQuery } from '~/graphql/useFormQuery';
import { editTrial } from '~/mutations/recurring/editTrial';
import { EditTrialFormDocument } from './EditTrialForm.generated';
import { useCancelHeaderButton } from '../page/useCancelHeaderButton';
import { TrialForm, type TrialPageProps } from './TrialForm';

interface Props extends TrialPageProps {
  /** The subscription's `id`, not its numeric `_id`. */
  subscriptionId: string;
}

export function EditFreeTrialForm({ subscriptionId, onRequestClose, setNavigationOptions }: Props) {
  const [{ data, fetching, stale }] = useFormQuery({
    query: EditTrialFormDocument,
    variables: { subscriptionId },
  });
  const trial = data?.viewer?.subscription;
  // `TrialForm` sets this button too, but it is not mounted during loading, when the user must
  // also be able to leave.
  useCancelHeaderButton(setNavigationOptions, onRequestClose);
  // A cached result without a trial does not count while a refetch runs, since fresh data may
  // still bring it.
  const isMissing = Boolean(data) && !fetching && !stale && !trial?.trial_end_date;

  // As an effect event it calls the latest `onRequestClose` without being a dependency, so a new
  // callback from the parent does not repeat the toast.
  const giveUp = useEffectEvent(() => {
    Toast.show({ variant: 'warning', description: 'We couldn’t find this free trial.' });
    onRequestClose();
  });
  useEffect(() => {
    if (isMissing) giveUp();
  }, [isMissing]);

  // Shows the spinner only until the form has loaded. A refresh keeps the form, so that the user's
  // input is not lost.
  if (!trial?.trial_end_date) return <ScreenLoader loading />;
  return (
    <TrialForm
      setNavigationOptions={setNavigationOptions}
      onRequestClose={onRequestClose}
      initial={{
        service: trial.service ?? { name: trial.custom_name ?? '' },
        reminderDate: trial.trial_end_date,
        frequency: trial.frequency,
        amount: trial.amount,
      }}
      onSave={async (values) => {
        await editTrial({ id: trial.id, ...values });
        trackEvent('Track Trial Reminder Updated');
        Toast.show({ variant: 'success', description: 'Trial Reminder Updated' });
        onRequestClose();
      }}
    />
  );
}
