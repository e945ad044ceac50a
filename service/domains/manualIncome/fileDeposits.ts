import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../categories/standardCategories.ts';
import { isSetByUser } from '../transactions/overrides.ts';

/**
 * What banks have delivered after `known` from a payer of the user's is income. What one of the
 * user's own rules has filed stays where it is. A hidden account's paychecks are filed, too, for the
 * day on which it is shown again.
 */
export function fileDeposits(db: DatabaseSync, userId: string, known: number): void {
  db.prepare(
    `UPDATE transactions SET category_id = ?, subscription_id = paycheck.id
     FROM income_payers JOIN subscriptions AS paycheck ON paycheck.id = income_payers.subscription_id
     WHERE income_payers.user_id = ? AND paycheck.active AND paycheck.visible
       AND transactions.user_id = income_payers.user_id AND clean_name = payer
       AND sequence > ? AND hidden & 1 = 0 AND transactions.amount < 0
       AND NOT ${isSetByUser('category_id')}`,
  ).run(categoryId('income'), userId, known);
}
