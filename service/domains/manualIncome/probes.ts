import type { DatabaseSync } from 'node:sqlite';
import type { Probes } from '../../domain.ts';

/** Enough of two payers to show how often they pay: one has a paycheck, the other none yet. */
const deposits = (db: DatabaseSync, userId: string) =>
  ['Lakeside Health', 'Interest Payment'].flatMap((payer) =>
    db
      .prepare(
        `SELECT id FROM transactions WHERE user_id = ? AND clean_name = ? AND amount < 0 AND hidden = 0
         ORDER BY date DESC LIMIT 3`,
      )
      .all(userId, payer)
      .map(({ id }) => id),
  );

export default {
  ids: {
    deposit: {
      sql: `SELECT id FROM transactions WHERE user_id = ? AND category_id = 'category_income'
        AND amount < 0 AND hidden = 0 ORDER BY date DESC`,
      names: [
        'SubmitIncomeTransactionsInput.transactionIds',
        'IncomeTransactionInput.id',
        'AperiodicIncomeInput.transactionIds',
      ],
    },
  },
  /** One payer was named before, and the paycheck that came of it was deleted. */
  prepare({ db }) {
    db.exec(`
      INSERT INTO subscriptions (user_id, custom_name, service_type, amount, frequency, is_income, visible)
        VALUES ('user_sam', 'Former Job', 'income', -100000, 12, 1, 0);
      INSERT INTO income_payers VALUES ('user_sam', 'Lakeside Health', last_insert_rowid()), ('user_sam', 'Savings Bonus', NULL)`);
  },
  values: {
    'SubmitIncomeTransactionsInput.transactionIds': deposits,
    'AperiodicIncomeInput.transactionIds': deposits,
  },
} satisfies Probes;
