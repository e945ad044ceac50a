/*
 * Removes a balance from an account's cached history. The id is compared on the edge's node, since
 * it identifies the balance itself.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { getNodeId } from './getNodeId';
import { updateQueryForManualAccountBalances } from './updateQueryForManualAccountBalances';

export const deleteManualAccountBalanceFromList = (
  cache: Cache,
  accountBalanceNodeId: string,
  accountNodeId: string,
): void =>
  updateQueryForManualAccountBalances(cache, accountNodeId, (edges) =>
    edges.filter((edge) => getNodeId(cache, edge) !== accountBalanceNodeId),
  );
