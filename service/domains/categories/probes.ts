import type { Probes } from '../../domain.ts';

export default {
  ids: {
    transactionCategory: {
      sql: 'SELECT id FROM categories WHERE user_id = ?',
      names: ['categoryIds', 'excludeCategoryIds'],
    },
  },
  values: {
    color: '#3560D0',
    'CreateCustomTransactionCategoryWithCategoryTypesInput.iconKey': 'basketball',
  },
} satisfies Probes;
