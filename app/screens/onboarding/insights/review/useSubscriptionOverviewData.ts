/*
 * Loads the subscriptions page by page, keeps the earlier pages in state, and turns the full set
 * into the overview the review screens share.
 */
import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { getSubscriptionOverviewData } from '~/models/onboarding/getSubscriptionOverviewData';
import {
  ReviewSubscriptionsDocument,
  type ReviewSubscriptionsQuery,
} from './ReviewSubscriptions.generated';

type Edge = NonNullable<ReviewSubscriptionsQuery['viewer']>['subscriptions']['edges'][number];

/**
 * Returns null until all pages of subscriptions are loaded. Otherwise, the user would first see a
 * total that is too low.
 */
export function useSubscriptionOverviewData() {
  // The cursor and the edges collected before it change together, so a page is not added under the
  // wrong cursor.
  const [{ after, earlier }, setPage] = useState({
    after: null as string | null,
    earlier: [] as Edge[],
  });
  const [{ data }] = useQuery({
    query: ReviewSubscriptionsDocument,
    variables: { after },
    isEssential: true,
  });
  if (!data?.viewer) return null;

  const { subscriptions, masterAccounts } = data.viewer;
  const { hasNextPage, endCursor } = subscriptions.pageInfo;
  const edges = [...earlier, ...subscriptions.edges];
  if (hasNextPage) {
    // Setting state during render makes React render again at once with the next cursor. The
    // comparison stops a loop, and a page added twice, if the old result is still returned after
    // the cursor has moved.
    if (endCursor && endCursor !== after) setPage({ after: endCursor, earlier: edges });
    return null;
  }
  // The Map keeps one node per id, the later one winning: ids 1, 2, 2, 3 give three subscriptions.
  // Accounts are flattened, each carrying its institution.
  return {
    ...getSubscriptionOverviewData([...new Map(edges.map(({ node }) => [node.id, node])).values()]),
    accounts: masterAccounts.edges.flatMap(({ node: { institution, accounts } }) =>
      accounts.edges.map(({ node }) => ({ ...node, institution })),
    ),
  };
}

export type SubscriptionOverview = NonNullable<ReturnType<typeof useSubscriptionOverviewData>>;
