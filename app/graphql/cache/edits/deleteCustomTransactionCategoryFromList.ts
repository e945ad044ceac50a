/*
 * Removes a category from the viewer's cached lists. Other cached links to the category, such as
 * from transactions, are not touched.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { editLists } from './editLists';

export const deleteCustomTransactionCategoryFromList = (cache: Cache, categoryId: string): void =>
  editLists(cache, getViewerKey(cache), 'transactionCategories', (categories) =>
    categories.filter((category) => cache.resolve(category, 'id') !== categoryId),
  );
