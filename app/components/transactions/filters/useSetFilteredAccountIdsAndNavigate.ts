import { useCallback } from 'react';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';

/** Shows all transactions of some accounts, whatever the transactions tab showed before. */
export const useSetFilteredAccountIdsAndNavigate = () =>
  useCallback((accountIds: readonly string[]) => {
    const filters = { ...initializeEmptyTransactionListFilters(), accountIds };
    setTransactionsListFilterSort('transactionDetails', 'applied', filters);
    setTransactionsListFilterSort('transactionDetails', 'temporary', filters);
    void jumpToHomeScreen(Route.Home_Transactions);
  }, []);
