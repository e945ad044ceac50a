import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Changes only the given fields of a list's filters. To clear a field, pass `undefined` as its
 * value.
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
