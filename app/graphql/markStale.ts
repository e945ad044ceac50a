import type { InvalidationGroup } from './cache/invalidate';
import { getClient } from './getClient';

const MARK_STALE = 'mutation MarkStale($groups: [String!]!) { markStale(groups: $groups) }';

/**
 * Marks groups of cached data as stale. Sends a mutation that only the cache receives, because
 * nothing else can change the cache.
 */
export function markStale(...groups: InvalidationGroup[]): void {
  void getClient()
    .mutation(MARK_STALE, { groups }, { localAnswer: { markStale: true } })
    .toPromise();
}
