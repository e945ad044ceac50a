import type { UpdateResolver } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

/** An updater for changes that reach everywhere, such as a new bank: the whole viewer is stale. */
export const globalCacheInvalidationResolver: UpdateResolver = (
  _result,
  _args,
  cache,
  { optimistic },
) => {
  const viewer = getViewerKey(cache);
  if (!optimistic && viewer) cache.invalidate(viewer);
};
