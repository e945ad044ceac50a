import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/** Changes some fields in one copy of a list's filters. A value of `undefined` clears its field. */
export function setTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
  fields: Partial<TransactionListFilters>,
): void {
  transactionsListFilterSort.setState((state) => {
    const area = state[formArea];
    return { [formArea]: { ...area, [filterType]: { ...area[filterType], ...fields } } };
  });
}
