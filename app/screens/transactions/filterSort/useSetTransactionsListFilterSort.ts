import { useCallback } from 'react';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type {
  FilterCopy,
  FormArea,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';

/**
 * Returns a function that changes some of a list's filters. `filterType` selects the copy of the
 * filters to change, for example the applied ones or those that the user is editing.
 */
export const useSetTransactionsListFilterSort = (formArea: FormArea, filterType: FilterCopy) =>
  useCallback(
    (fields: Partial<TransactionListFilters>) =>
      setTransactionsListFilterSort(formArea, filterType, fields),
    [formArea, filterType],
  );
