import type { Cache } from '@urql/exchange-graphcache';
import { QUERY_ROOT } from './rootTypes';

/** Returns the cache key of the signed-in user, or null if no query has loaded the user yet. */
export function getViewerKey(cache: Cache): string | null {
  const viewer = cache.resolve(QUERY_ROOT, 'viewer');
  return typeof viewer === 'string' ? viewer : null;
}
