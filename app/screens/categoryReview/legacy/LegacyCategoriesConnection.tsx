/*
 * Loads what the legacy review needs: the transactions page by page, and the categories once up
 * front. The review starts when both have data. Each node is converted to the review's own
 * transaction type on the way, so the components below do not handle query results.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { PagedConnectionQuery } from '~/components/transactions/lists/PagedConnectionQuery';
import { useQuery } from '~/graphql/useQuery';
import { toCategoryReviewTransaction } from '../CategoryReviewTransaction';
import {
  LegacyCategoriesConnectionDocument,
  type LegacyCategoriesConnectionQuery,
  PrefetchCategoryReviewDataDocument,
} from '../CategoryReview.generated';
import { ReviewCategories } from './ReviewCategories';

const PAGE_SIZE = 10;

/**
 * Defined outside the component, so the query gets the same function on each render.
 */
const getTransactions = (data: LegacyCategoriesConnectionQuery) => data.viewer?.transactions;

export function LegacyCategoriesConnection() {
  // The initializer runs once, so the variables stay the same for the whole visit, even past
  // midnight. Opened on 4 March, the date is 5 March.
  const [variables] = useState(() => ({
    pageSize: PAGE_SIZE,
    recentTransactionsLtDate: DateTime.local().plus({ days: 1 }).toISODate(),
  }));
  // Shows the loader only until the categories have loaded once. Otherwise, each reload of the
  // categories would interrupt the review.
  const [{ data: categories }] = useQuery({
    query: PrefetchCategoryReviewDataDocument,
    isEssential: true,
  });

  return (
    <PagedConnectionQuery
      query={LegacyCategoriesConnectionDocument}
      variables={variables}
      connectionFromQueryData={getTransactions}
    >
      {({ connectionNodes, loadNextPage, paginating }) =>
        categories && connectionNodes ? (
          <ReviewCategories
            transactionsFromQuery={connectionNodes.map((node) => toCategoryReviewTransaction(node))}
            loadMoreTransactions={loadNextPage}
            paginating={paginating}
          />
        ) : (
          <PageLoader />
        )
      }
    </PagedConnectionQuery>
  );
}
