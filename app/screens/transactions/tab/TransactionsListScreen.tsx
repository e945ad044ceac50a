/*
 * Assembles the transactions tab from two queries: a paged one for the transactions and one for
 * the accounts and goals of the user. The filters from `useTransactionSearch` become the variables
 * of the paged query, and its fetching state is reported back to that hook. The paging state then
 * goes to `TransactionsListBody`, which picks the view, while the search field and the filter chip
 * stay outside it.
 */
import { memo, useMemo } from 'react';
import { Box, KeyboardAvoidingView, SkeletonScreen } from '~/component-library';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { useBulkEditTransactionsStore } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { AppliedFiltersChip } from '~/components/transactions/filters/AppliedFiltersChip';
import { useAppliedFilterCount } from '~/components/transactions/filters/useAppliedFilterCount';
import { PagedConnectionQuery } from '~/components/transactions/lists/PagedConnectionQuery';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import {
  TransactionsListPageDocument,
  type TransactionsListPageQuery,
} from './lists/TransactionsListPage.generated';
import { getPageVariables } from './getPageVariables';
import { ResetSwipeEducationButton } from './ResetSwipeEducationButton';
import { SearchBox } from './SearchBox';
import { TransactionsListBody } from './TransactionsListBody';
import { TransactionsListScreenDocument } from './TransactionsListScreen.generated';
import { useTransactionSearch } from './useTransactionSearch';

/**
 * Defined outside the component, so `PagedConnectionQuery` gets the same function in each render.
 */
const getConnection = (data: TransactionsListPageQuery) => data.viewer?.transactions;

const ROUNDED_TOP = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

export const TransactionsListScreen = memo(function TransactionsListScreen() {
  const {
    filters,
    searchQuery,
    isSearching,
    initialQueryCompleted,
    searchInputRef,
    setSearchQuery,
    handleFetchingChanged,
  } = useTransactionSearch();
  // Memoized so that the variables keep their identity until the filters change.
  const variables = useMemo(() => getPageVariables(filters), [filters]);
  const filterCount = useAppliedFilterCount({
    appliedFilterSort: filters,
    formArea: 'transactionDetails',
  });
  const [{ data, error }, refetchScreen] = useQuery({
    query: TransactionsListScreenDocument,
  });
  // During bulk edit, the filter chip is hidden, because the bulk edit menu appears in its place.
  const isSelecting = useBulkEditTransactionsStore(({ isInBulkEditMode }) => isInBulkEditMode);
  // Holds on to the viewer while `data` is missing, so that the account status and the goal do not
  // flip during a reload.
  const viewer = useKeptWhile(!data, data?.viewer);
  const status = useMasterAccountStatus(viewer);
  // Is false both for an empty list of goals and for a missing viewer or goal feature.
  const hasGoal = Boolean(viewer?.financialGoalFeature?.goals.length);

  // The skeleton covers the first load only. It needs an answer from the screen query, where an
  // error is enough, and then nodes, an error or `initialQueryCompleted` for the page. Later
  // searches must not bring it back, because that would unmount the search field while the user
  // types. The field shows its loading state only if a search is under way and the page is being
  // fetched.
  return (
    <PagedConnectionQuery
      query={TransactionsListPageDocument}
      variables={variables}
      connectionFromQueryData={getConnection}
      isEssential={false}
      onFetchingChanged={handleFetchingChanged}
    >
      {(paging) =>
        !(data || error) || (!initialQueryCompleted && !paging.connectionNodes && !paging.error) ? (
          <SkeletonScreen.Transactions />
        ) : (
          <Box flex={1}>
            <ResetSwipeEducationButton />
            <SearchBox
              ref={searchInputRef}
              initialValue={searchQuery}
              isLoading={isSearching && paging.fetching}
              onQueryChange={setSearchQuery}
            />
            <KeyboardAvoidingView
              behavior="padding"
              flex={1}
              overflow="hidden"
              borderRadius={ROUNDED_TOP}
              backgroundColor="qz-color-surface-subtle"
            >
              <TransactionsListBody
                paging={paging}
                status={status}
                searchQuery={searchQuery}
                filterCount={filterCount}
                hasGoal={hasGoal}
                refetchScreen={refetchScreen}
              />
            </KeyboardAvoidingView>
            {!isSelecting && <AppliedFiltersChip appliedFilterSort={filters} />}
          </Box>
        )
      }
    </PagedConnectionQuery>
  );
});
