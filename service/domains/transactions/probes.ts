import type { Probes } from '../../domain.ts';
import { overrideTransactions } from './overrides.ts';

export default {
  ids: {
    transaction: {
      sql: 'SELECT id FROM transactions WHERE user_id = ? AND hidden = 0',
      names: ['IncomeTransactionInput.id', 'TransactionSplitInput.id'],
    },
    transactionOverride: { sql: 'SELECT id FROM transaction_overrides WHERE user_id = ?' },
    import: {
      sql: 'SELECT import_id FROM transactions WHERE user_id = ? AND import_id IS NOT NULL',
    },
  },
  prepare({ db }) {
    overrideTransactions(db, 'user_sam', ['transaction_sam_1'], { custom_name: 'Mine' });
    db.exec(`UPDATE transactions SET import_id = 'import_1' WHERE id = 'transaction_sam_1'`);
  },
} satisfies Probes;
