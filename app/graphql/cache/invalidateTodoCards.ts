import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

const FIELDS = ['todoCards', 'badgeItems'];

/** Nearly any change may settle a to-do card or bring a new one, and the bell counts them. */
export function invalidateTodoCards(cache: Cache): void {
  const viewer = getViewerKey(cache);
  // They take no arguments, so there is no need to look through all that was asked of the viewer,
  // which after a long scroll is a lot.
  for (const field of FIELDS) {
    if (viewer && cache.resolve(viewer, field) !== undefined) cache.invalidate(viewer, field);
  }
}
