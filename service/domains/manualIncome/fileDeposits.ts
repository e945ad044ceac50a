import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../categories/standardCategories.ts';
import { applyCategory, restoreCategory } from '../transactions/billCategories.ts';
import { isSetByUser } from '../transactions/overrides.ts';

/**
 * Categorizes new deposits as income if the user marked earlier deposits of the same payer as
 * income. Also adds them to the payer's paycheck. Deposits are new if their sequence number is
 * above `known`.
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
  applyCategory(
    db,
    deposits.map(({ id }) => id),
    categoryId('income'),
  );
  const join = db.prepare('UPDATE transactions SET subscription_id = ? WHERE id = ?');
  // Stores which deposits belong to a deleted paycheck, in case the user restores the paycheck.
  const detach = db.prepare(
    'INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id) VALUES (?, ?)',
  );
  for (const { id, paycheck, active, visible } of deposits) {
    if (active && visible) join.run(paycheck, id);
    else if (visible === 0) detach.run(paycheck, id);
  }
}

/**
 * Stops treating deposits from the payer of this paycheck as income, and restores their former
 * categories.
 */
export function forgetPayer(db: DatabaseSync, userId: string, paycheck: number): void {
  const payers = db
    .prepare('DELETE FROM income_payers WHERE user_id = ? AND subscription_id = ? RETURNING payer')
    .all(userId, paycheck);
  const deposits = db.prepare(
    'SELECT id FROM transactions WHERE user_id = ? AND clean_name = ? AND amount < 0',
  );
  for (const { payer } of payers) {
    const ids = deposits.all(userId, payer!).map(({ id }) => id as string);
    restoreCategory(db, ids);
  }
}
