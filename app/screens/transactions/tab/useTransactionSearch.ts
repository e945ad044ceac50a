/*
 * Connects the search field, the stored filters and the screen's reducer. Text from the field goes
 * to both the reducer and the filters, and the stored filters decide which text is returned. Only
 * a cleared text travels back from the filters to the field.
 */
import { useCallback, useEffect, useReducer, useRef } from 'react';
import type { SearchFieldHandle } from '~/component-library';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { initialState, stateReducer } from './listScreenState';

/**
 * Returns the search text and its setter. The text is stored with the list's filters, so clearing
 * the filters also clears the search field.
 */
export function useTransactionSearch() {
  const filters = useTransactionsListFilterSort('transactionDetails', 'applied');
  const searchQuery = filters.query ?? null;
  const [{ isSearching, initialQueryCompleted }, dispatch] = useReducer(stateReducer, {
    ...initialState,
    searchQuery,
  });
  const searchInputRef = useRef<SearchFieldHandle>(null);

  useEffect(() => {
    // Text that is not null needs no action here, since `setSearchQuery` has already dispatched
    // it. Null can also come from cleared filters, and then the field still holds the old text.
    if (searchQuery !== null) return;
    searchInputRef.current?.clear();
    dispatch({ type: 'setSearchQuery', payload: null });
  }, [searchQuery]);

  const setSearchQuery = useCallback((query: string | null) => {
    dispatch({ type: 'setSearchQuery', payload: query });
    // The filters store no search as undefined, which is read back as null above.
    setTransactionsListFilterSort('transactionDetails', 'applied', { query: query ?? undefined });
  }, []);
  const handleFetchingChanged = useCallback((fetching: boolean) => {
    if (!fetching) dispatch({ type: 'queryCompleted' });
  }, []);

  return {
    filters,
    searchQuery,
    isSearching,
    initialQueryCompleted,
    searchInputRef,
    setSearchQuery,
    handleFetchingChanged,
  };
}
