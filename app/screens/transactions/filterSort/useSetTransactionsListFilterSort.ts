import { useCallback } from 'react';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type {
  FilterCopy,
  FormArea,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';

/**
 * Returns a function that changes some of a list's filters. `filterType` says in which copy, for
 * example the applied filters or those being edited.
 */
export const useSetTransactionsListFilterSort = (formArea: FormArea, filterType: FilterCopy) =>
  useCallback(
    (fields: Partial<TransactionListFilters>) =>
      setTransactionsListFilterSort(formArea, filterType, fields),
    [formArea, filterType],
  );
