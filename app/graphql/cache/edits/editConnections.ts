import type { Cache, Entity } from '@urql/exchange-graphcache';
import { editLists, type References } from './editLists';

/** Like `editLists`, but changes the edges of a field that returns a paginated connection. */
export function editConnections(
  cache: Cache,
  entity: Entity,
  field: string,
  change: (edges: References) => References,
): void {
  for (const { fieldName, fieldKey } of cache.inspectFields(entity)) {
    if (fieldName !== field) continue;
    const connection = cache.resolve(entity, fieldKey);
    if (typeof connection === 'string') editLists(cache, connection, 'edges', change);
  }
}
