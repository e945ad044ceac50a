import type { Cache, FieldInfo } from '@urql/exchange-graphcache';
import { getViewerKey } from './getViewerKey';

/** Everything that has been asked of the viewer, once for each set of arguments. */
export const getViewerFields = (cache: Cache): FieldInfo[] =>
  cache.inspectFields(getViewerKey(cache));
