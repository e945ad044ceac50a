import type { Cache } from '@urql/exchange-graphcache';
import { editConnections } from './editConnections';
import type { References } from './editLists';

/** Changes the cached balance histories of an account, if it is one. */
export const updateQueryForManualAccountBalances = (
  cache: Cache,
  accountNodeId: string,
  change: (edges: References) => References,
): void => editConnections(cache, `Account:${accountNodeId}`, 'balanceHistory', change);
