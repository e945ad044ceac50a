/*
 * Renders the scrolling transaction list for one set of request variables. PagedConnectionQuery
 * loads the pages and passes its paging state to the render function, which gives the nodes to the
 * swipeable list and the same state to ListEnd in the footer. The total and its error come from
 * the caller, because they load separately from the pages.
 */
import type { ReactElement } from 'react';
import { TRANSACTION_LIST_RENDER_SIZE } from '~/components/recurring/history/TRANSACTION_LIST_RENDER_SIZE';
import { PagedConnectionQuery } from '~/components/transactions/lists/PagedConnectionQuery';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { ListEnd } from './ListEnd';
import {
  TransactionCategoryTransactionListGraphQlQueryDocument,
  type TransactionCategoryTransactionListGraphQlQueryQuery,
} from './TransactionCategoryTransactionList.generated';
import type { useTransactionFilterListVariables } from './useTransactionFilterListVariables';

interface Props {
  variables: ReturnType<typeof useTransactionFilterListVariables>;
  /** Null until the number for the current filters has loaded. */
  totalNumberOfTransactions: number | null;
  figuresError: Error | undefined;
  /** Scrolls with the transactions, and stays visible while they reload. */
  header: ReactElement;
  readOnly?: boolean | undefined;
  onRefresh: () => void;
}

const toConnection = (data: TransactionCategoryTransactionListGraphQlQueryQuery) =>
  data.viewer?.transactions;

/**
 * Stands in while there are no nodes or they are outdated. The header and footer still render
 * then, and ListEnd shows its spinner. A single shared array keeps the reference the same between
 * renders.
 */
const NONE = [] as const;

export const FilteredTransactionListPaginatedQuery = ({
  variables,
  totalNumberOfTransactions,
  figuresError,
  header,
  readOnly,
  onRefresh,
}: Props) => (
  <PagedConnectionQuery
    query={TransactionCategoryTransactionListGraphQlQueryDocument}
    variables={variables}
    connectionFromQueryData={toConnection}
  >
    {(paging) => (
      <SwipeableTransactionListView
        transactions={(!paging.isOutdated && paging.connectionNodes) || NONE}
        readOnly={readOnly}
        scrollEnabled
        initialNumToRender={TRANSACTION_LIST_RENDER_SIZE}
        ListHeaderComponent={header}
        ListFooterComponent={<ListEnd {...{ paging, totalNumberOfTransactions, figuresError }} />}
        refreshing={paging.refetching}
        onRefresh={() => {
          // Pulling down reloads the pages here and, through the `onRefresh` prop, whatever the
          // caller loads itself.
          paging.refetch();
          onRefresh();
        }}
      />
    )}
  </PagedConnectionQuery>
);
