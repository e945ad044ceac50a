import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

const FIELDS = ['todoCards', 'badgeItems'];

/**
 * Marks the to-do cards as stale, together with the badge that counts them. Runs after nearly every
 * mutation, because the mutation may have completed or created a card.
 */
export function invalidateTodoCards(cache: Cache): void {
  const viewer = getViewerKey(cache);
  // Looks up the two fields directly, because they have no arguments. Searching all fields of
  // `viewer` is slow once the user has scrolled through many pages of a list.
  for (const field of FIELDS) {
    if (viewer && cache.resolve(viewer, field) !== undefined) cache.invalidate(viewer, field);
  }
}
