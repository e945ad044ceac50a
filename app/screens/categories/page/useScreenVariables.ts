import { DateTime } from 'luxon';
import { useMemo } from 'react';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { convertGteAmountToGtAmount } from '~/components/transactions/filters/useConvertGteAmountToGtAmount';

/**
 * Converts the dates for the API, whose `ltDate` is the day after the last day. If either date is
 * missing, the period is unlimited.
 */
const useVariableDates = ({ from, to }: FilterDates) =>
  useMemo(
    () =>
      from && to
        ? { gteDate: from, ltDate: DateTime.fromISO(to).plus({ days: 1 }).toISODate()! }
        : { gteDate: '1900-01-01', ltDate: '2999-01-01' },
    [from, to],
  );

/**
 * Converts the filters for the API. The list, the count and the total all use the result, so that
 * they match.
 */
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
