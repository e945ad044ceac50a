import type { UpdateResolver } from '@urql/exchange-graphcache';
import { invalidateWithParts } from './invalidateWithParts';
import { QUERY_ROOT } from './rootTypes';

/** An updater for changes that reach everywhere, such as a new bank: all that was asked for is stale. */
export const globalCacheInvalidationResolver: UpdateResolver = (
  _result,
  _args,
  cache,
  { optimistic },
) => {
  if (!optimistic) invalidateWithParts(cache, QUERY_ROOT, undefined, new Set());
};
