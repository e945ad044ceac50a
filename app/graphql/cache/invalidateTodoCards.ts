import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

const FIELDS = ['todoCards', 'badgeItems'];

/**
 * Marks the to-do cards as stale, and the badge that counts them. Nearly every mutation may
 * complete a card or create one.
 */
export function invalidateTodoCards(cache: Cache): void {
  const viewer = getViewerKey(cache);
  // Looks up the two fields directly, because they have no arguments. Searching all fields of
  // `viewer` is slow once the user has scrolled through many pages of a list.
  for (const field of FIELDS) {
    if (viewer && cache.resolve(viewer, field) !== undefined) cache.invalidate(viewer, field);
  }
}
