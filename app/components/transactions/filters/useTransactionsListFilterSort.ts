import { useRedux } from '~/state/store/useRedux';
import { bringDatesToToday } from './bringDatesToToday';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Returns one copy of a list's filters. Only in the transactions tab, a range such as "This month"
 * follows the calendar. `useRedux` updates it when the app returns to the foreground, because this
 * changes the store.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters {
  const filters = transactionsListFilterSort((state) => state[formArea][filterType]);
  return useRedux(() => (formArea === 'transactionDetails' ? bringDatesToToday(filters) : filters));
}
