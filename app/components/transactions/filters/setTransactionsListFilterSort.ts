import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Changes the given fields in one copy of a list's filters, such as the copy in use. A value of
 * `undefined` clears its field.
 */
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
