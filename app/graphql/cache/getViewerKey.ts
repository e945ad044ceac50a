import type { Cache } from '@urql/exchange-graphcache';
import { QUERY_ROOT } from './rootTypes';

/** The signed-in user's place in the cache, or null before a query has brought it. */
export function getViewerKey(cache: Cache): string | null {
  const viewer = cache.resolve(QUERY_ROOT, 'viewer');
  return typeof viewer === 'string' ? viewer : null;
}
