import type { Cache } from '@urql/exchange-graphcache';
import { editConnections } from './editConnections';
import type { References } from './editLists';

/**
 * Changes the cached balance histories of an account. Does nothing if the id is not an account's.
 */
export const updateQueryForManualAccountBalances = (
  cache: Cache,
  accountNodeId: string,
  change: (edges: References) => References,
): void => editConnections(cache, `Account:${accountNodeId}`, 'balanceHistory', change);
