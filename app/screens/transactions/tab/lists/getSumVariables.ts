import { DateTime } from 'luxon';
import { dayAfter } from '~/utilities/dates/dayAfter';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { convertGteAmountToGtAmount } from '~/components/transactions/filters/useConvertGteAmountToGtAmount';

const unlessEmpty = (ids: readonly string[]): string[] | undefined =>
  ids.length ? [...ids] : undefined;

/**
 * Returns the month of `day`, limited to the filter's dates. If the start date would be after the
 * end date, returns the whole month.
 */
function getRange(day: string, { from, to }: TransactionListFilters['dates']) {
  const month = DateTime.fromISO(day).startOf('month');
  const start = month.toISODate()!;
  const end = month.plus({ months: 1 }).toISODate()!;
  const until = dayAfter(to);
  // ISO dates can be compared as text.
  const gteDate = from && from > start ? from : start;
  const ltDate = until && until < end ? until : end;
  return gteDate > ltDate ? { gteDate: start, ltDate: end } : { gteDate, ltDate };
}

/** Returns the variables to request a month's total with the same filters as the list. */
export function getSumVariables(
  day: string,
  filters: TransactionListFilters,
  query?: string | null,
) {
  const { allAmounts: _, ...amount } = convertGteAmountToGtAmount(filters.amount);
  const { transactionType } = filters;
  return {
    ...amount,
    ...getRange(day, filters.dates),
    accountIds: unlessEmpty(filters.accountIds),
    categoryIds: unlessEmpty(filters.categoryIds),
    transactionTagIds: unlessEmpty(filters.transactionTagIds),
    transactionFilterType: transactionType === 'allTransactionTypes' ? undefined : transactionType,
    type: filters.metaCategory ?? ('spent' as const),
    query: query ?? undefined,
  };
}
