import type { Cache } from '@urql/exchange-graphcache';
import { QUERY_ROOT } from './rootTypes';

/** Makes the objects of a type stale that screens have fetched by id. */
export function invalidateRootNodesOfType(cache: Cache, typename: string): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    if (fieldName !== 'node') continue;
    const reference = cache.resolve(QUERY_ROOT, fieldKey);
    if (typeof reference === 'string' && reference.startsWith(`${typename}:`)) {
      cache.invalidate(reference);
    }
  }
}
