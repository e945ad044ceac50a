/*
 * Chooses what to show below the search field: an invitation to link a bank, an error, a loader, a
 * waiting message, the list or an explanation of its emptiness. The choice is a chain of early
 * returns, so the order of the checks is part of the logic. It also publishes the reason for an
 * empty list to the bulk edit store, where the options sheet reads it.
 */
import { useCallback, useEffect } from 'react';
import { ScreenLoader } from '~/component-library';
import { MasterAccountWaiting } from '~/components/linking/MasterAccountWaiting';
import { NoMasterAccounts } from '~/components/linking/NoMasterAccounts';
import { ScreenName } from '~/components/linking/ScreenName';
import type { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { setEmptyTransactionsReason } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import type { PagingState } from '~/components/transactions/lists/PagedConnectionQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { List, type ListedTransaction } from './lists/List';
import { LoadingFailed } from './LoadingFailed';
import { NoTransactions } from './NoTransactions';
import { useGoalSuggestion } from './useGoalSuggestion';

interface Props {
  paging: PagingState<ListedTransaction>;
  status: ReturnType<typeof useMasterAccountStatus>;
  searchQuery: string | null;
  filterCount: number;
  hasGoal: boolean;
  refetchScreen: () => void;
}

/**
 * Returns `null` if neither a search nor a filter explains the emptiness. A search takes
 * precedence, as in the message of `NoTransactions`.
 */
const getEmptyReason = (searchQuery: string | null, filterCount: number): string | null => {
  if (searchQuery) return 'search';
  return filterCount ? 'filters' : null;
};

/** Shows the user's transactions, or explains why there are none. */
export function TransactionsListBody({
  paging,
  status,
  searchQuery,
  filterCount,
  hasGoal,
  refetchScreen,
}: Props) {
  const { connectionNodes, fetching, refetching, refetch, error, refreshError } = paging;
  // Is false while `connectionNodes` is missing, so a list that has not loaded does not count as
  // empty.
  const isEmpty = connectionNodes?.length === 0;
  const isNarrowed = filterCount > 0 || searchQuery !== null;
  // Whether the user has no transactions. Ignores the results of searches and filters, which can be
  // empty for other reasons.
  const hasNoTransactions = useKeptWhile(isNarrowed || paging.isOutdated, isEmpty);
  const goalSuggestion = useGoalSuggestion({ hasGoal, isNarrowed });
  // Reloads the account status along with the transactions, because both decide which view
  // appears.
  const refresh = useCallback(() => {
    refetch();
    refetchScreen();
  }, [refetch, refetchScreen]);

  // While a request runs, an empty list gets no reason, since the result may still change.
  const emptyReason = isEmpty && !fetching ? getEmptyReason(searchQuery, filterCount) : null;
  useEffect(() => setEmptyTransactionsReason(emptyReason), [emptyReason]);

  // Reports a failed refresh beside the list. `LoadingFailed` is only for the case that there are
  // no nodes to show.
  useRefreshNotice(refreshError, 'your transactions');

  // Uses `hasNoTransactions` instead of `isEmpty`. Otherwise a user without a bank whose manual
  // transactions do not match a search would be told to link one.
  if (status.isNoMasterAccount && hasNoTransactions) {
    return <NoMasterAccounts screen={ScreenName.Transactions} refetch={refresh} />;
  }
  // During a retry `fetching` is true, so the loader replaces the old error.
  if (!connectionNodes) {
    return error && !fetching ? (
      <LoadingFailed error={error} onRetry={refresh} />
    ) : (
      <ScreenLoader loading />
    );
  }
  // A search skips this view, so its message can name the text that was not found.
  if (isEmpty && status.isAnyMasterAccountWaiting && !searchQuery) {
    return (
      <MasterAccountWaiting screen="Transactions" onRefresh={refresh} isRefreshing={refetching} />
    );
  }
  if (!isEmpty) {
    return (
      <List
        {...goalSuggestion}
        transactions={connectionNodes}
        isOutdated={paging.isOutdated}
        hasWaitingAccount={status.isAnyMasterAccountWaiting}
        onRefresh={refresh}
        isRefreshing={fetching || refetching}
        paginate={paging.loadNextPage}
        paginating={paging.paginating}
        hasPagingFailed={paging.hasPagingFailed}
        onTransactionSeen={paging.watchNode}
      />
    );
  }
  // Stays blank during a request, so that it does not claim too early that nothing was found.
  return fetching ? null : (
    <NoTransactions searchQuery={searchQuery} hasFilters={filterCount > 0} />
  );
}
