import type { Cache, Entity, FieldArgs } from '@urql/exchange-graphcache';

/** A cached field, or null where the cache doesn't hold it. */
export const readCached = (
  cache: Cache,
  entity: unknown,
  field: string,
  args?: FieldArgs,
): unknown => (entity ? (cache.resolve(entity as Entity, field, args) ?? null) : null);
