import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidateWithParts } from './invalidateWithParts';
import { QUERY_ROOT } from './rootTypes';

/**
 * A cache updater that marks all data as stale. For mutations that affect data everywhere, such as
 * linking a bank.
 */
export const globalCacheInvalidationResolver: UpdateResolver = (
  _result,
  _args,
  cache,
  { optimistic },
) => {
  if (!optimistic) invalidateWithParts(cache, QUERY_ROOT, undefined, new Set());
};
