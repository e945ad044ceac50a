import type { Cache, FieldInfo } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

/** Returns the cached fields of the signed-in user, with one entry for each set of arguments. */
export const getViewerFields = (cache: Cache): FieldInfo[] =>
  cache.inspectFields(getViewerKey(cache));
