import type { DatabaseSync } from 'node:sqlite';
import type { Probes } from '../../domain.ts';

/**
 * Returns three deposits from each of two payers, enough to find their schedules. Only the first
 * payer has a paycheck.
 */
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
  /**
   * Adds two payers whose deposits count as income. The user has deleted the first one's paycheck.
   * The second one pays irregularly, so there is no paycheck.
   */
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
