import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

const FIELD = 'todoCards';

/** Nearly any change may settle a to-do card or bring a new one. */
export function invalidateTodoCards(cache: Cache): void {
  const viewer = getViewerKey(cache);
  // It takes no arguments, so there is no need to look through all that was asked of the viewer,
  // which after a long scroll is a lot.
  if (viewer && cache.resolve(viewer, FIELD) !== undefined) cache.invalidate(viewer, FIELD);
}
