import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateWithParts } from './invalidateWithParts';

/** Marks fields of `viewer` as stale, for every set of arguments that they were queried with. */
export function invalidateViewerFields(cache: Cache, names: ReadonlySet<string>): void {
  const viewer = getViewerKey(cache);
  if (!viewer) return;
  for (const { fieldName, fieldKey } of getViewerFields(cache)) {
    if (names.has(fieldName)) invalidateWithParts(cache, viewer, fieldKey);
  }
}
