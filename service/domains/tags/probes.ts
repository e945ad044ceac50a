import type { Probes } from '../../domain.ts';

export default {
  ids: {
    transactionTag: {
      sql: 'SELECT id FROM tags WHERE user_id = ?',
      names: ['tagId', 'transactionTag.id'],
    },
  },
} satisfies Probes;
