import type { InvalidationGroup } from './cache/invalidate';
import { getClient } from './getClient';

const MARK_STALE = 'mutation MarkStale($groups: [String!]!) { markStale(groups: $groups) }';

/**
 * Marks groups of cached data as stale. The cache allows this only during a mutation, so the
 * function runs one that is never sent to the service.
 */
export function markStale(...groups: InvalidationGroup[]): void {
  void getClient()
    .mutation(MARK_STALE, { groups }, { localAnswer: { markStale: true } })
    .toPromise();
}
