import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Changes some fields of a list's filters, for example of the filters in use (`applied`). A value
 * of `undefined` clears its field.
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
