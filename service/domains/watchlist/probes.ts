/*
 * Supplies a query for watch list item ids and a category id to add.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    watchListItem: {
      sql: 'SELECT id FROM watch_list_items WHERE user_id = ?',
      names: ['watchListItem.id'],
    },
  },
  values: { 'AddWatchListItemInput.transactionCategoryId': 'category_pets' },
} satisfies Probes;
