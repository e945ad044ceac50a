/*
 * Gives probes the ids of a user's tags, a tag with `ignore_from` set, and a name that `readTag`
 * refuses.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    transactionTag: {
      sql: 'SELECT id FROM tags WHERE user_id = ?',
      names: ['tagId', 'transactionTag.id'],
    },
  },
  prepare({ db }) {
    db.exec(`UPDATE tags SET ignore_from = 'budget' WHERE id = 'tag_sam_kids'`);
  },
  words: { 'CreateTransactionTagInput.tagName': ['Trip', 'TAX deductible'] },
} satisfies Probes;
