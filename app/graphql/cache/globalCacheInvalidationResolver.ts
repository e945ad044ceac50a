import type { UpdateResolver } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateSums } from './invalidateSums';
import { invalidateViewerFields } from './invalidateViewerFields';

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
  // Field by field, which also reaches the objects that are kept inside them.
  invalidateViewerFields(cache, new Set(getViewerFields(cache).map(({ fieldName }) => fieldName)));
  cache.invalidate(viewer);
};
