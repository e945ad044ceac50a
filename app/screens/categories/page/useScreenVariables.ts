import { DateTime } from 'luxon';
import { useMemo } from 'react';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { convertGteAmountToGtAmount } from '~/components/transactions/filters/useConvertGteAmountToGtAmount';

/** The API's range leaves out its last day. It is open unless both ends are set. */
const useVariableDates = ({ from, to }: FilterDates) =>
  useMemo(
    () =>
      from && to
        ? { gteDate: from, ltDate: DateTime.fromISO(to).plus({ days: 1 }).toISODate()! }
        : { gteDate: '1900-01-01', ltDate: '2999-01-01' },
    [from, to],
  );

/** The filters as the API takes them. List, count and total all ask with these, and so agree. */
export function useScreenVariables(filters: TransactionListFilters) {
  const { allAmounts: _, ...amount } = convertGteAmountToGtAmount(filters.amount);
  const { transactionType } = filters;
  return {
    ...amount,
    ...useVariableDates(filters.dates),
    accountIds: [...filters.accountIds],
    metaCategory: filters.metaCategory ?? ('all' as const),
    transactionFilterType: transactionType === 'allTransactionTypes' ? null : transactionType,
  };
}
