import type { InvalidationGroup } from './cache/invalidate';
import { getClient } from './getClient';

const MARK_STALE = 'mutation MarkStale($groups: [String!]!) { markStale(groups: $groups) }';

/** Makes groups of cached data stale. Only a mutation reaches the cache, so this one goes no further. */
export function markStale(...groups: InvalidationGroup[]): void {
  void getClient()
    .mutation(MARK_STALE, { groups }, { localAnswer: { markStale: true } })
    .toPromise();
}
