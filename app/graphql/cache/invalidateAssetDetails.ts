import type { Cache } from '@urql/exchange-graphcache';
import { QUERY_ROOT } from './rootTypes';

/** Assets are fetched through a root field of their own, not through `node`. */
export function invalidateAssetDetails(cache: Cache): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    if (fieldName === 'asset') cache.invalidate(QUERY_ROOT, fieldKey);
  }
}
