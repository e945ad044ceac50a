import type { DatabaseSync } from 'node:sqlite';
import { attachPayments, detachPayments } from './detachedPayments.ts';
import { IS_PAYMENT } from './subscriptions.ts';

/** Before their bank's payments go: by whom it pays, a bill by hand knows the next one. */
export function rememberPayees(db: DatabaseSync, connectionId: string): void {
  db.prepare(
    `UPDATE subscriptions SET payee = clean_name
     FROM (SELECT subscription_id, clean_name, max(date) FROM transactions
       WHERE account_id IN (SELECT id FROM accounts WHERE master_account_id = ?) AND ${IS_PAYMENT}
       GROUP BY subscription_id)
     WHERE id = subscription_id AND manual AND payee IS NOT clean_name`,
  ).run(connectionId);
}

/**
 * What a bank found sleeps while none of its accounts is linked, with all that hangs on it. Only a
 * cancellation doesn't wait. Pay that the user has named goes on.
 */
export function sleepWithoutBank(db: DatabaseSync, userId: string): void {
  const fallenAsleep = db
    .prepare(
      `UPDATE subscriptions SET asleep = 1
       WHERE user_id = ?1 AND household_id IS NOT NULL AND NOT manual AND NOT asleep
         AND NOT EXISTS (SELECT 1 FROM accounts WHERE id IN (account_id, liability_account_id))
         AND id NOT IN (SELECT subscription_id FROM income_payers
           WHERE user_id = ?1 AND subscription_id IS NOT NULL)
       RETURNING id`,
    )
    .all(userId);
  for (const { id } of fallenAsleep) {
    db.prepare(
      "DELETE FROM cancellation_tickets WHERE subscription_id = ? AND status <> 'cancelled'",
    ).run(id!);
    detachPayments(db, id as number);
  }
}

/** Its bank shows it again. */
export function wake(db: DatabaseSync, bill: number): void {
  const { changes } = db
    .prepare('UPDATE subscriptions SET asleep = 0 WHERE id = ? AND asleep')
    .run(bill);
  const isWanted = db.prepare('SELECT 1 FROM subscriptions WHERE id = ? AND visible');
  if (changes && isWanted.get(bill)) attachPayments(db, bill);
}
