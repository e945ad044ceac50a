import type { UpdateResolver } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateSums } from './invalidateSums';
import { invalidateViewerFields } from './invalidateViewerFields';
import { QUERY_ROOT } from './rootTypes';

/** An updater for changes that reach everywhere, such as a new bank: all that was asked for is stale. */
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
  for (const { fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    const reference = cache.resolve(QUERY_ROOT, fieldKey);
    if (reference === viewer) continue;
    // By its id an object would be found again.
    if (typeof reference === 'string') cache.invalidate(reference);
    cache.invalidate(QUERY_ROOT, fieldKey);
  }
};
