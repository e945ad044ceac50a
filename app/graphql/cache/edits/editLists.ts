import type { Cache, Entity } from '@urql/exchange-graphcache';

/** References to cached objects, in the list's order. */
export type References = string[];

/**
 * Changes the list behind a field, once for each set of arguments with which screens have asked for
 * it. Lists that were never loaded stay unloaded.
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
