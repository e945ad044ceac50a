import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/** One copy of an area's filters. */
export const useTransactionsListFilterSort = (
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters => transactionsListFilterSort((state) => state[formArea][filterType]);
