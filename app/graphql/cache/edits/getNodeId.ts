import type { Cache, Entity } from '@urql/exchange-graphcache';

/** Returns the id of the object that an edge contains. */
export const getNodeId = (cache: Cache, edge: string): unknown =>
  cache.resolve(cache.resolve(edge, 'node') as Entity, 'id');
