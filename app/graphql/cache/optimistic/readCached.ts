import type { Cache, Entity, FieldArgs } from '@urql/exchange-graphcache';

/** Returns null if the cache does not have the field. */
export const readCached = (
  cache: Cache,
  entity: unknown,
  field: string,
  args?: FieldArgs,
): unknown => (entity ? (cache.resolve(entity as Entity, field, args) ?? null) : null);
