import type { UpdateResolver } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';
import { invalidateSums } from './invalidateSums';

/** An updater for changes that reach everywhere, such as a new bank: the whole viewer is stale. */
export const globalCacheInvalidationResolver: UpdateResolver = (
  _result,
  _args,
  cache,
  { optimistic },
) => {
  const viewer = getViewerKey(cache);
  if (optimistic || !viewer) return;
  invalidateSums(cache);
  cache.invalidate(viewer);
};
