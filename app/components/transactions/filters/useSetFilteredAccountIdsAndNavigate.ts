import { useCallback } from 'react';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';

/**
 * Returns a function that opens the transactions tab and shows all transactions of the given
 * accounts. All other filters are removed.
 */
export const useSetFilteredAccountIdsAndNavigate = () =>
  useCallback((accountIds: readonly string[]) => {
    const filters = { ...initializeEmptyTransactionListFilters(), accountIds };
    setTransactionsListFilterSort('transactionDetails', 'applied', filters);
    setTransactionsListFilterSort('transactionDetails', 'temporary', filters);
    void jumpToHomeScreen(Route.Home_Transactions);
  }, []);
