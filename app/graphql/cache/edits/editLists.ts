import type { Cache, Entity } from '@urql/exchange-graphcache';

/** Cache keys of objects, such as `Account:1`, in the order of the list. */
export type References = string[];

/**
 * Changes the cached list of a field, for every set of arguments that the field was queried with.
 * Lists that were never loaded are not created.
 */
export function editLists(
  cache: Cache,
  entity: Entity,
  field: string,
  change: (items: References) => References,
): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(entity)) {
    if (fieldName !== field) continue;
    const items = cache.resolve(entity, fieldKey);
    if (Array.isArray(items)) cache.link(entity, fieldKey, change(items as References));
  }
}
