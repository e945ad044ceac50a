/*
 * Lays out a modal with a header and a list of transactions. The filters become query variables,
 * the nodes of the result are narrowed by the optional custom filter, and what remains goes to the
 * swipeable list. Until data arrives, a loader takes the place of the whole layout.
 */
import { DateTime } from 'luxon';
import { type ReactElement, useMemo } from 'react';
import { Box, SafeAreaBox, ScreenLoader, SectionHeader } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import {
  TransactionsModalLayout_ViewerFragmentDoc,
  TransactionsModalLayoutScreenDocument,
} from './TransactionsModalLayout.generated';

interface Props {
  headerElement: ReactElement;
  noTransactionsElement: ReactElement;
  transactionFilters: TransactionListFilters;
  /** Filters the transactions by conditions that the API does not support. */
  customTransactionFilter?:
    ((transaction: { amount: number; date: DateTime }) => boolean) | undefined;
}

const END = { paddingBottom: 20 };

export function TransactionsModalLayout({
  headerElement,
  noTransactionsElement,
  transactionFilters,
  customTransactionFilter,
}: Props) {
  const [{ data }] = useQuery({
    query: TransactionsModalLayoutScreenDocument,
    variables: getTransactionListVariables(transactionFilters),
    isEssential: true,
  });
  const viewer = getFragment(TransactionsModalLayout_ViewerFragmentDoc, data?.viewer);
  const nodes = useMemoizedNodesFromConnection(viewer?.transactions);
  // The custom filter is a dependency, so a caller that passes a new function on each render makes
  // the whole list filter again. Dates are parsed only for the filter's use; the list receives the
  // original nodes.
  const transactions = useMemo(
    () =>
      customTransactionFilter
        ? nodes.filter(({ amount, date }) =>
            customTransactionFilter({ amount, date: DateTime.fromISO(date) }),
          )
        : nodes,
    [nodes, customTransactionFilter],
  );
  // Stays below the hooks, because React needs them to run in the same order on every render.
  if (!data) return <ScreenLoader loading />;
  // The empty notice depends on the filtered list, so it also appears when the API returned
  // transactions but the custom filter rejected all of them.
  return (
    <Box flex={1} backgroundColor="qz-color-fill-default">
      {headerElement}
      <SectionHeader label="Transactions" />
      {!transactions.length && noTransactionsElement}
      <SwipeableTransactionListView
        transactions={transactions}
        contentContainerStyle={END}
        ListFooterComponent={<SafeAreaBox edges={['bottom']} />}
      />
    </Box>
  );
}
