import { SortOptionValue } from './SortOptionValue';
import type { TransactionListFilters } from './TransactionListFilters';

/** Names every field, so that merging it into another value leaves nothing of that one. */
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
