import { useCallback } from 'react';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';

/** The setter of one copy. */
export const useSetTransactionsListFilterSort = (formArea: FormArea, filterType: FilterCopy) =>
  useCallback(
    (fields: Partial<TransactionListFilters>) =>
      setTransactionsListFilterSort(formArea, filterType, fields),
    [formArea, filterType],
  );
