import type { Cache } from '@urql/exchange-graphcache';
import { invalidateWithParts } from './invalidateWithParts';
import { QUERY_ROOT } from './rootTypes';

/** For what is asked for neither through `node` nor of the viewer. */
export function invalidateRootFields(cache: Cache, ...names: string[]): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    if (names.includes(fieldName)) invalidateWithParts(cache, QUERY_ROOT, fieldKey);
  }
}
