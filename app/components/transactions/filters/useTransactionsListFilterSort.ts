import { useRedux } from '~/state/store/useRedux';
import { bringDatesToToday } from './bringDatesToToday';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Returns a list's filters. In the transactions tab, ranges such as "This month" stay up to date,
 * because they are recalculated when the app returns to the foreground.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters {
  const filters = transactionsListFilterSort((state) => state[formArea][filterType]);
  return useRedux(() => (formArea === 'transactionDetails' ? bringDatesToToday(filters) : filters));
}
