import type { DatabaseSync } from 'node:sqlite';

/**
 * When a bill leaves the list, unassigns its payments, so that no total counts them as recurring.
 * Stores which payments these were, for `attachPayments`.
 */
export function detachPayments(db: DatabaseSync, bill: number): void {
  db.prepare(
    `INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id)
     SELECT subscription_id, id FROM transactions WHERE subscription_id = ?`,
  ).run(bill);
  db.prepare('UPDATE transactions SET subscription_id = NULL WHERE subscription_id = ?').run(bill);
}

/** Restores the payments of a bill, except those that belong to another bill by now. */
export function attachPayments(db: DatabaseSync, bill: number): void {
  db.prepare(
    `UPDATE transactions SET subscription_id = :bill WHERE subscription_id IS NULL AND id IN
       (SELECT transaction_id FROM detached_transactions WHERE subscription_id = :bill)`,
  ).run({ bill });
  db.prepare(
    `DELETE FROM detached_transactions
     WHERE subscription_id = ? AND transaction_id IN (SELECT id FROM transactions)`,
  ).run(bill);
}
