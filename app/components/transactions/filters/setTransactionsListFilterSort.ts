import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/** Lays fields over one copy of an area's filters. A field that is undefined is removed. */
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
