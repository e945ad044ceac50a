import type { Cache } from '@urql/exchange-graphcache';
import { invalidateWithParts } from './invalidateWithParts';
import { QUERY_ROOT } from './rootTypes';

/**
 * Marks the objects of a type as stale if the `node` query has loaded them by id. With `fields`,
 * marks only these fields of the objects.
 */
export function invalidateRootNodesOfType(
  cache: Cache,
  typename: string,
  fields?: ReadonlySet<string>,
): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(QUERY_ROOT)) {
    if (fieldName !== 'node') continue;
    const reference = cache.resolve(QUERY_ROOT, fieldKey);
    if (typeof reference !== 'string' || !reference.startsWith(`${typename}:`)) continue;
    if (!fields) invalidateWithParts(cache, reference);
    else {
      for (const field of cache.inspectFields(reference)) {
        if (fields.has(field.fieldName)) invalidateWithParts(cache, reference, field.fieldKey);
      }
    }
  }
}
