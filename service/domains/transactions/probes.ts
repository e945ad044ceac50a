/*
 * Supplies sample ids, argument values and data for probing the API's transaction fields. The
 * queries under `ids` find ids of one user, and `names` ties them to the inputs that take them.
 * `prepare` changes the data first, so that splits, overrides, imports, notes and ignored
 * transactions exist.
 */
import type { Probes } from '../../domain.ts';
import { overrideTransactions } from './overrides.ts';
import { splitInto } from './splits.ts';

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
    splitTransaction: {
      sql: 'SELECT DISTINCT split_parent_id FROM transactions WHERE user_id = ? AND split_parent_id IS NOT NULL',
      names: ['UnsplitTransactionInput.transactionNodeId'],
    },
    overrideBatch: {
      sql: 'SELECT DISTINCT batch FROM transaction_overrides WHERE user_id = ?',
      names: ['batchReference'],
    },
    transactionOverride: { sql: 'SELECT id FROM transaction_overrides WHERE user_id = ?' },
    import: {
      sql: 'SELECT import_id FROM transactions WHERE user_id = ? AND import_id IS NOT NULL',
    },
  },
  values: {
    gteDate: '2026-12-01',
    ltDate: '2027-02-01',
    'SplitTransactionInput.splits': [{ amount: 400, note: 'Mine' }, { amount: 600 }],
  },
  prepare(context) {
    const { db } = context;
    // An amount above 5000 leaves a positive second part once 1234 is split off.
    const whole = db
      .prepare(
        `SELECT id, amount FROM transactions
         WHERE user_id = 'user_sam' AND amount > 5000 AND sequence % 8 = 0 AND subscription_id IS NULL`,
      )
      .get() as { id: string; amount: number };
    splitInto(context, {
      transactionNodeId: whole.id,
      splits: [{ amount: 1234, note: 'Ada’s part' }, { amount: whole.amount - 1234 }],
    });
    // Records an override, which gives the overrideBatch and transactionOverride queries a row to
    // find.
    overrideTransactions(db, 'user_sam', ['transaction_sam_1'], { custom_name: 'Mine' });
    // The amount of 1000 equals the sum of the example splits in `values`, 400 + 600.
    db.exec(
      `UPDATE transactions SET import_id = 'import_1', manual = 1, amount = 1000 WHERE id = 'transaction_sam_1'`,
    );
    // Sequence 40 gives 40 % 80 = 40, which is true, hence 'budget'. Sequence 80 gives 0, hence
    // 'everything'.
    db.exec(
      `UPDATE transactions SET ignored_from = iif(sequence % 80, 'budget', 'everything'), note = 'For Ada' WHERE sequence % 40 = 0`,
    );
  },
  words: {
    'transactions.order': ['amount', 'reverse:amount', 'abs:amount_cents'],
  },
} satisfies Probes;
