/*
 * Turns a transaction connection into a swipeable list with a header, an optional tip and a
 * footer. The connection is unwrapped and filtered first, and the result decides whether the tip
 * appears. Both the rows and the header element are memoized, so a render caused by other props
 * passes the list the same objects.
 */
import { type ComponentProps, type ReactElement, type ReactNode, useMemo } from 'react';

import { Box, SafeAreaBox } from '~/component-library';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { type FragmentType, getFragment } from '~/graphql/getFragment';

import { ChangeCategoryQuickTip } from './ChangeCategoryQuickTip';
import { TRANSACTION_LIST_RENDER_SIZE } from './TRANSACTION_LIST_RENDER_SIZE';
import {
  type TransactionsTable_TransactionConnectionFragment,
  TransactionsTable_TransactionConnectionFragmentDoc,
} from './TransactionsTable.generated';

type Transaction = TransactionsTable_TransactionConnectionFragment['edges'][number]['node'];

interface Props extends Pick<
  ComponentProps<typeof SwipeableTransactionListView>,
  'onScroll' | 'scrollEnabled' | 'refreshControl'
> {
  transactionConnection:
    FragmentType<typeof TransactionsTable_TransactionConnectionFragmentDoc> | null | undefined;
  /** Scrolls with the rows. */
  header?: ReactNode;
  /**
   * Appears below the last row, above the bottom safe area. The safe area stays even without it.
   */
  bottomCallToActionComponent?: ReactElement | null | undefined;
  /**
   * Keeps the transactions for which it returns true. Pass a stable function, because a new one on
   * each render makes the list filter again and receive a new array.
   */
  filterTransactions?: ((transaction: Transaction) => boolean) | undefined;
  hideTip?: boolean | undefined;
}

/**
 * Lists the given transactions, for example those of a recurring charge. The caller must load all
 * of them first.
 */
export function TransactionsTable({
  transactionConnection,
  header,
  bottomCallToActionComponent,
  filterTransactions,
  hideTip = false,
  scrollEnabled = true,
  ...scrolling
}: Props) {
  const transactions = useMemo(() => {
    const connection = getFragment(
      TransactionsTable_TransactionConnectionFragmentDoc,
      transactionConnection,
    );
    // A connection that is null or undefined gives an empty list, so the header and the footer
    // still appear.
    const nodes = connection?.edges.map(({ node }) => node) ?? [];
    return filterTransactions ? nodes.filter(filterTransactions) : nodes;
  }, [transactionConnection, filterTransactions]);

  // Counts the rows after filtering. If the filter removes every transaction, the tip disappears
  // too, because there is no icon to tap.
  const showsTip = !hideTip && transactions.length > 0;
  // The memo helps only while the caller passes the same `header` element. An element created
  // inline differs on each render and rebuilds the list's header.
  const top = useMemo(
    () => (
      <>
        {header}
        {showsTip && <ChangeCategoryQuickTip mh={2} mb={1} />}
      </>
    ),
    [header, showsTip],
  );

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <SwipeableTransactionListView
        transactions={transactions}
        backgroundColor="qz-color-surface-default"
        initialNumToRender={TRANSACTION_LIST_RENDER_SIZE}
        ListHeaderComponent={top}
        ListFooterComponent={
          <SafeAreaBox edges={['bottom']}>{bottomCallToActionComponent}</SafeAreaBox>
        }
        scrollEnabled={scrollEnabled}
        {...scrolling}
      />
    </Box>
  );
}
