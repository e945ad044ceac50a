import type { Cache } from '@urql/exchange-graphcache';
import { editConnections } from './editConnections';
import { PlaceholderTransactionRuleEdgeFragmentDoc } from './PlaceholderTransactionRuleEdge.generated';

const PLACEHOLDER_ID = 'placeholder';

/**
 * Adds a placeholder rule to a cached transaction. The transaction's screen then shows at once that
 * the user has saved a rule.
 */
export function addTransactionRule(cache: Cache, variables: { transactionId?: unknown }): void {
  const { transactionId } = variables;
  if (typeof transactionId !== 'string') return;
  const edge = {
    __typename: 'TransactionRuleEdge',
    // The cache needs an id to refer to the edge, but the API's edges have none.
    _id: PLACEHOLDER_ID,
    cursor: PLACEHOLDER_ID,
    node: { __typename: 'TransactionRule', id: PLACEHOLDER_ID },
  } as const;
  editConnections(cache, `Transaction:${transactionId}`, 'transactionRules', (edges) => {
    cache.writeFragment(PlaceholderTransactionRuleEdgeFragmentDoc, edge);
    const reference = cache.keyOfEntity(edge);
    return reference && !edges.includes(reference) ? [...edges, reference] : edges;
  });
}
