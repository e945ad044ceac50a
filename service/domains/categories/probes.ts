/*
 * Supplies category ids, a color and an icon key for probes, and marks sam's sports category as
 * tax deductible.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    transactionCategory: {
      sql: 'SELECT id FROM categories WHERE user_id = ?',
      names: ['categoryIds', 'excludeCategoryIds'],
    },
  },
  prepare({ db }) {
    db.exec(`UPDATE categories SET tax_deductible = 1 WHERE id = 'category_sam_sports'`);
  },
  values: {
    color: '#3560D0',
    'CreateCustomTransactionCategoryWithCategoryTypesInput.iconKey': 'basketball',
  },
} satisfies Probes;
