import { useRedux } from '~/state/store/useRedux';
import { bringDatesToToday } from './bringDatesToToday';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';
import { transactionsListFilterSort } from './transactionsListFilterSort';

/**
 * Returns a list's filters, for example those in use (`applied`) or those that the user is editing
 * (`temporary`). In the transactions tab, a range such as "This month" follows the current date.
 * The range is recalculated whenever the Redux store changes, for example when the app returns to
 * the foreground.
 */
export function useTransactionsListFilterSort(
  formArea: FormArea,
  filterType: FilterCopy,
): TransactionListFilters {
  const filters = transactionsListFilterSort((state) => state[formArea][filterType]);
  return useRedux(() => (formArea === 'transactionDetails' ? bringDatesToToday(filters) : filters));
}
