import { useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { changeDate } from '~/mutations/transactions/changeDate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';

interface Options {
  id: string;
  /** An ISO date, for example `2027-03-01`. */
  date: string;
}

/** Returns a function that opens the calendar to change a transaction's date. */
export function useHandleChangeDate({ id, date }: Options) {
  // Keeps the selected date even if saving fails, so that the user can try again.
  const current = useRef(date);

  const change = async (picked: string): Promise<void> => {
    current.current = picked;
    try {
      await changeDate({ date: picked, transactionNodeId: id });
    } catch (error) {
      logger.warn('The date of a transaction could not be changed', { error });
      trackEvent('Transaction Date Unsuccessfully Updated', { is_error: true });
      Toast.show({
        variant: 'warning',
        title: 'Failed to update date',
        description: 'There was an issue updating the date. Please try again or contact support.',
      });
    }
  };
  return (): void =>
    void openModal(Route.AppModal_Calendar, {
      date: current.current,
      onChange: (picked: string) => void change(picked),
    });
}
