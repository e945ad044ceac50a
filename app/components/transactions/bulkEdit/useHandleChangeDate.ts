/*
 * Moves the selected transactions to one date, which the user picks in a sheet. The plan uses the
 * date in two forms: the text from the sheet goes to the mutation and the events unchanged, and a
 * formatted one goes to the success toast.
 */
import { DateTime } from 'luxon';
import { changeDates } from '~/mutations/transactions/changeDates';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { trackBulkEditDateChanged, trackBulkEditDateChangeError } from './bulkEditEvents';
import { theseTransactions } from './bulkEditWords';
import { useBulkEditAction, type BulkEditAction } from './useBulkEditAction';

const CHANGE_DATE: BulkEditAction<'date'> = {
  openSheet: (onChangeDate) =>
    openModal(Route.AppModal_BulkEditTransactionsChangeDate, { onChangeDate }),
  plan: ({ updates: { date } }, ids) => {
    const event = { transactionCount: ids.length, newDate: date };
    // Luxon reads an ISO date without an offset in its default zone, so the day does not shift.
    // For example, '2024-03-05' is shown as "3/5/2024".
    const shown = formatEnglish(DateTime.fromISO(date), 'M/d/yyyy');
    return {
      run: async () =>
        (await changeDates({ transactionNodeIds: ids, date })).data?.changeTransactionDates,
      trackSuccess: () => trackBulkEditDateChanged(event),
      trackError: (failure: { errorReason: string }) =>
        trackBulkEditDateChangeError({ ...event, ...failure }),
      success: (transactions) => `Changed date to ${shown} for ${transactions}`,
      errorTitle: 'Error Changing Transaction Dates',
      error: `There was an error changing date for ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleChangeDate = () => useBulkEditAction(CHANGE_DATE);
