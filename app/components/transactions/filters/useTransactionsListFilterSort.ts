import { useRedux } from '~/state/store/useRedux';
import { bringDatesToToday } from './bringDatesToToday';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Returns one copy of a list's filters. In the transactions tab, a range such as "This month" is
 * updated to the current date. This happens on each change of the Redux store, for example when the
 * app returns to the foreground.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters {
  const filters = transactionsListFilterSort((state) => state[formArea][filterType]);
  return useRedux(() => (formArea === 'transactionDetails' ? bringDatesToToday(filters) : filters));
}
