import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../categories/standardCategories.ts';
import { fileAlong, fileBack } from '../transactions/fileAlong.ts';
import { isSetByUser } from '../transactions/overrides.ts';

/**
 * What banks have delivered after `known` from a payer of the user's is income, and joins the payer's
 * paycheck while that goes on. What one of the user's own rules has filed stays where it is. A hidden
 * account's deposits are filed, too, for the day on which it is shown again.
 */
export function fileDeposits(db: DatabaseSync, userId: string, known: number): void {
  const deposits = db
    .prepare(
      `SELECT transactions.id, paycheck.id AS paycheck, active, visible
       FROM income_payers JOIN transactions ON clean_name = payer
         AND transactions.user_id = income_payers.user_id
       LEFT JOIN subscriptions AS paycheck ON paycheck.id = income_payers.subscription_id
       WHERE income_payers.user_id = ? AND sequence > ? AND hidden & 1 = 0
         AND transactions.amount < 0 AND NOT ${isSetByUser('category_id')}`,
    )
    .all(userId, known) as { id: string; paycheck: number; active: number; visible: number }[];
  fileAlong(
    db,
    deposits.map(({ id }) => id),
    categoryId('income'),
  );
  const join = db.prepare('UPDATE transactions SET subscription_id = ? WHERE id = ?');
  // Should the paycheck come back to the list.
  const detach = db.prepare(
    'INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id) VALUES (?, ?)',
  );
  for (const { id, paycheck, active, visible } of deposits) {
    if (active && visible) join.run(paycheck, id);
    else if (visible === 0) detach.run(paycheck, id);
  }
}

/** The payer of this paycheck is no income after all, nor is what was filed for being theirs. */
export function forgetPayer(db: DatabaseSync, userId: string, paycheck: number): void {
  const payers = db
    .prepare('DELETE FROM income_payers WHERE user_id = ? AND subscription_id = ? RETURNING payer')
    .all(userId, paycheck);
  const deposits = db.prepare(
    'SELECT id FROM transactions WHERE user_id = ? AND clean_name = ? AND amount < 0',
  );
  for (const { payer } of payers) {
    const ids = deposits.all(userId, payer!).map(({ id }) => id as string);
    fileBack(db, ids);
  }
}
