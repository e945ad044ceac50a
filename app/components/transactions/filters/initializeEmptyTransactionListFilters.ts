import { SortOptionValue } from './SortOptionValue';
import type { TransactionListFilters } from './TransactionListFilters';

/**
 * Returns filters that match all transactions. They contain every field, so they completely replace
 * the filters that they are merged into.
 */
export const initializeEmptyTransactionListFilters = (): TransactionListFilters => ({
  sort: SortOptionValue.MOST_RECENT,
  categoryIds: [],
  accountIds: [],
  datesFilter: undefined,
  dates: { from: null, to: null },
  amount: { allAmounts: true },
  transactionType: 'allTransactionTypes',
  metaCategory: undefined,
  query: undefined,
  transactionTagIds: [],
});
