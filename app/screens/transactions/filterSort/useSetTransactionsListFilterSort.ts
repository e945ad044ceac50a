import { useCallback } from 'react';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type {
  FilterCopy,
  FormArea,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';

/** The setter of one copy. */
export const useSetTransactionsListFilterSort = (formArea: FormArea, filterType: FilterCopy) =>
  useCallback(
    (fields: Partial<TransactionListFilters>) =>
      setTransactionsListFilterSort(formArea, filterType, fields),
    [formArea, filterType],
  );
