import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';

/**
 * An object without an id is kept under its place in the holder. If it outlived the field, the
 * first query to ask again would bring it back with the old values of all that only others read.
 */
function invalidateWithParts(cache: Cache, holder: string, fieldKey: string): void {
  const place = `${holder}.${fieldKey}`;
  for (const part of [cache.resolve(holder, fieldKey)].flat()) {
    if (typeof part !== 'string' || !part.startsWith(place)) continue;
    for (const field of cache.inspectFields(part)) invalidateWithParts(cache, part, field.fieldKey);
  }
  cache.invalidate(holder, fieldKey);
}

/** Makes fields of the viewer stale, whatever arguments they were asked with. */
export function invalidateViewerFields(cache: Cache, names: ReadonlySet<string>): void {
  const viewer = getViewerKey(cache);
  if (!viewer) return;
  for (const { fieldName, fieldKey } of getViewerFields(cache)) {
    if (names.has(fieldName)) invalidateWithParts(cache, viewer, fieldKey);
  }
}
