import { useRedux } from '~/state/store/useRedux';
import { bringDatesToToday } from './bringDatesToToday';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * One copy of an area's filters. The dates of a category's screen follow the shared period instead.
 * The other store changes whenever the app comes back to the foreground: a new day is noticed then.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters {
  const filters = transactionsListFilterSort((state) => state[formArea][filterType]);
  return useRedux(() => (formArea === 'transactionDetails' ? bringDatesToToday(filters) : filters));
}
