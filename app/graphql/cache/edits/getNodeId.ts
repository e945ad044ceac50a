import type { Cache, Entity } from '@urql/exchange-graphcache';

/** The id of the object that an edge leads to. */
export const getNodeId = (cache: Cache, edge: string): unknown =>
  cache.resolve(cache.resolve(edge, 'node') as Entity, 'id');
