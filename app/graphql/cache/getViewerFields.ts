import type { Cache, FieldInfo } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

/**
 * Returns the cached fields of the signed-in user. A field that was queried with different
 * arguments appears several times.
 */
export const getViewerFields = (cache: Cache): FieldInfo[] =>
  cache.inspectFields(getViewerKey(cache));
