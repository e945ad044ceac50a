import type { Cache } from '@urql/exchange-graphcache';
import { OPTIMISTIC_NODE_ID } from '../OPTIMISTIC_NODE_ID';
import type { Balance } from './Balance';
import { PlaceholderAccountBalanceEdgeFragmentDoc } from './PlaceholderAccountBalanceEdge.generated';
import { updateQueryForManualAccountBalances } from './updateQueryForManualAccountBalances';

/** Shows a newly entered balance in the account's history until the history is loaded again. */
export function addManualAccountBalance(
  cache: Cache,
  { date, valueCents }: Balance,
  accountNodeId: string,
): void {
  const edge = {
    __typename: 'AccountBalanceEdge',
    // The cache needs an id to refer to the edge, but the API's edges have none.
    _id: accountNodeId,
    cursor: OPTIMISTIC_NODE_ID,
    node: {
      __typename: 'AccountBalance',
      id: OPTIMISTIC_NODE_ID,
      date,
      displayedBalance: valueCents,
      available_balance: null,
      source: 'manual',
    },
  } as const;
  updateQueryForManualAccountBalances(cache, accountNodeId, (edges) => {
    cache.writeFragment(PlaceholderAccountBalanceEdgeFragmentDoc, edge);
    const reference = cache.keyOfEntity(edge);
    return reference && !edges.includes(reference) ? [...edges, reference] : edges;
  });
}
