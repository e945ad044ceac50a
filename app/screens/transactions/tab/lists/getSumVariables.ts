import { DateTime } from 'luxon';
import { dayAfter } from '~/utilities/dates/dayAfter';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { convertGteAmountToGtAmount } from '~/components/transactions/filters/useConvertGteAmountToGtAmount';

const unlessEmpty = (ids: readonly string[]): string[] | undefined =>
  ids.length ? [...ids] : undefined;

/** The part of a month that lies within the filter's dates; all of it where none does. */
function getRange(day: string, { from, to }: TransactionListFilters['dates']) {
  const month = DateTime.fromISO(day).startOf('month');
  const start = month.toISODate()!;
  const end = month.plus({ months: 1 }).toISODate()!;
  const until = dayAfter(to);
  // Days compare as texts.
  const gteDate = from && from > start ? from : start;
  const ltDate = until && until < end ? until : end;
  return gteDate > ltDate ? { gteDate: start, ltDate: end } : { gteDate, ltDate };
}

/** What the API is asked for to sum up a month as its list is filtered. */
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
