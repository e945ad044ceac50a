/*
 * Flattens a list's filters into one object of query variables, with the amount limits beside the
 * dates and ids.
 */
import { dayAfter } from '~/utilities/dates/dayAfter';
import type { TransactionListFilters } from './TransactionListFilters';
import { convertGteAmountToGtAmount } from './useConvertGteAmountToGtAmount';

export function getTransactionListVariables(filters: TransactionListFilters) {
  const { dates, transactionType } = filters;
  // Drops `allAmounts`, because the spread below would otherwise send it as a variable. A minimum
  // of 500 arrives here as 501.
  const { allAmounts: _, ...amount } = convertGteAmountToGtAmount(filters.amount);
  return {
    ...amount,
    gteDate: dates.from || null,
    ltDate: dayAfter(dates.to),
    accountIds: [...filters.accountIds],
    query: filters.query ?? null,
    transactionCategoryIds: [...filters.categoryIds],
    order: filters.sort as string,
    metaCategory: filters.metaCategory,
    transactionFilterType: transactionType === 'allTransactionTypes' ? null : transactionType,
    transactionTagIds: [...filters.transactionTagIds],
  };
}
