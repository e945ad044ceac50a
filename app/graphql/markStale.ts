import type { InvalidationGroup } from './cache/invalidate';
import { getClient } from './getClient';

const MARK_STALE = 'mutation MarkStale($groups: [String!]!) { markStale(groups: $groups) }';

/**
 * Marks groups of cached data as stale. The cache does this only for mutations, so one is sent that
 * never reaches the service.
 */
export function markStale(...groups: InvalidationGroup[]): void {
  void getClient()
    .mutation(MARK_STALE, { groups }, { localAnswer: { markStale: true } })
    .toPromise();
}
