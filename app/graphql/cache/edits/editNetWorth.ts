/*
 * Follows the viewer's link to the cached net worth, and then changes the assets or debts of that
 * object.
 */
import type { Cache, Entity } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { editLists, type References } from './editLists';

export const editNetWorth = (
  cache: Cache,
  field: 'assets' | 'debts',
  change: (items: References) => References,
): void =>
  editLists(cache, cache.resolve(getViewerKey(cache), 'netWorth') as Entity, field, change);
