import type { Cache } from '@urql/exchange-graphcache';
import { invalidateWithParts } from './invalidateWithParts';
import { QUERY_ROOT } from './rootTypes';

/**
 * Marks root query fields as stale, such as `asset`. For the fields of `viewer`, use
 * `invalidateViewerFields`, and for `node`, use `invalidateRootNodesOfType`.
 */
export function invalidateRootFields(cache: Cache, ...names: string[]): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    if (names.includes(fieldName)) invalidateWithParts(cache, QUERY_ROOT, fieldKey);
  }
}
