import type { Probes } from '../../domain.ts';
import { overrideTransactions } from './overrides.ts';

export default {
  ids: {
    transaction: {
      sql: 'SELECT id FROM transactions WHERE user_id = ? AND hidden = 0',
      names: ['IncomeTransactionInput.id', 'TransactionSplitInput.id'],
    },
    manualTransaction: {
      sql: 'SELECT id FROM transactions WHERE user_id = ? AND manual = 1',
      names: [
        'DeleteManualTransactionInput.transactionNodeId',
        'SplitTransactionInput.transactionNodeId',
      ],
    },
    transactionOverride: { sql: 'SELECT id FROM transaction_overrides WHERE user_id = ?' },
    import: {
      sql: 'SELECT import_id FROM transactions WHERE user_id = ? AND import_id IS NOT NULL',
    },
  },
  values: { 'SplitTransactionInput.splits': [{ amount: 400, note: 'Mine' }, { amount: 600 }] },
  prepare({ db }) {
    overrideTransactions(db, 'user_sam', ['transaction_sam_1'], { custom_name: 'Mine' });
    db.exec(
      `UPDATE transactions SET import_id = 'import_1', manual = 1, amount = 1000 WHERE id = 'transaction_sam_1'`,
    );
    db.exec(
      `UPDATE transactions SET ignored_from = iif(sequence % 80, 'budget', 'everything'), note = 'For Ada' WHERE sequence % 40 = 0`,
    );
  },
} satisfies Probes;
