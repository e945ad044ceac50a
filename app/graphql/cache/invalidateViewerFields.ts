import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateWithParts } from './invalidateWithParts';

/** Makes fields of the viewer stale, whatever arguments they were asked with. */
export function invalidateViewerFields(cache: Cache, names: ReadonlySet<string>): void {
  const viewer = getViewerKey(cache);
  if (!viewer) return;
  for (const { fieldName, fieldKey } of getViewerFields(cache)) {
    if (names.has(fieldName)) invalidateWithParts(cache, viewer, fieldKey);
  }
}
