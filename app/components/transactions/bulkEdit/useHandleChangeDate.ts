import { DateTime } from 'luxon';
import { changeDates } from '~/mutations/transactions/changeDates';
import { Route } from '~/navigation/helpers/Route';
import { trackBulkEditDateChanged, trackBulkEditDateChangeError } from './bulkEditEvents';
import type { BulkEditRequest } from './BulkEditRequest';
import { countOf, theseTransactions } from './bulkEditWords';
import { useBulkEditAction } from './useBulkEditAction';

const CHANGE_DATE = {
  route: Route.AppModal_BulkEditTransactionsChangeDate,
  parameter: 'onChangeDate',
  plan: ({ updates: { date } }: BulkEditRequest<'date'>, ids: string[]) => {
    const event = { transactionCount: ids.length, newDate: date };
    const shown = DateTime.fromISO(date).toLocaleString(DateTime.DATE_SHORT);
    return {
      run: async () =>
        (await changeDates({ transactionNodeIds: ids, date })).data?.changeTransactionDates,
      trackSuccess: () => trackBulkEditDateChanged(event),
      trackError: (failure: { errorReason: string }) =>
        trackBulkEditDateChangeError({ ...event, ...failure }),
      success: `Changed date to ${shown} for ${countOf(ids.length, 'transaction')}`,
      errorTitle: 'Error Changing Transaction Dates',
      error: `There was an error changing date for ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleChangeDate = () => useBulkEditAction(CHANGE_DATE);
