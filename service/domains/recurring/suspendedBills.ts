import type { DatabaseSync } from 'node:sqlite';
import { applyRulesOf } from '../transactionRules/applyRules.ts';
import { attachPayments, detachPayments } from './detachedPayments.ts';
import { IS_LISTED } from './isListed.ts';
import { IS_PAYMENT } from './subscriptions.ts';
import { restoreOwnValuesOfCards } from './takeOver.ts';

/**
 * Stores what the user's bills need from a bank's payments, before these are deleted. Otherwise,
 * paid bills would look overdue, and later payments of manual bills would not be recognized.
 */
export function rememberPayments(db: DatabaseSync, connectionId: string): void {
  const theirs = `account_id IN (SELECT id FROM accounts WHERE master_account_id = ?)`;
  db.prepare(
    `INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id)
     SELECT subscription_id, id FROM transactions WHERE ${theirs}
       AND subscription_id IN (SELECT id FROM subscriptions WHERE manual)`,
  ).run(connectionId);
  db.prepare(
    `UPDATE subscriptions SET payee = iif(manual, clean_name, payee),
       account_id = iif(manual, payment.account_id, subscriptions.account_id),
       first_due_date = iif(paid_on > coalesce(due_date_given_on, ''),
         max(coalesce(first_due_date, ''),
           date(paid_on, '+' || (365 / coalesce(frequency, 12) / 2 + 1) || ' days')),
         first_due_date)
     FROM (SELECT subscription_id, clean_name, account_id, max(date) AS paid_on FROM transactions
       WHERE ${theirs} AND ${IS_PAYMENT}
       GROUP BY subscription_id) AS payment
     WHERE id = subscription_id AND (manual OR liability_account_id IS NULL)`,
  ).run(connectionId);
}

/**
 * Suspends the bills and paychecks that a bank has detected, if none of their accounts is still
 * linked. Skips paychecks from payers that the user has marked as income, because they may arrive
 * at another bank.
 */
export function suspendBills(db: DatabaseSync, userId: string): void {
  const fallenAsleep = db
    .prepare(
      `UPDATE subscriptions SET suspended = 1
       WHERE user_id = ?1 AND bank_customer_id IS NOT NULL AND NOT manual AND NOT suspended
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
  restoreOwnValuesOfCards(db, userId);
}

/**
 * Restores suspended bills whose bank is linked again, and returns their numbers. The bank sets
 * their price and due day from now on, even if the user had added them manually.
 */
export const restoreBills = (db: DatabaseSync, bills: readonly number[]): number[] =>
  db
    .prepare(
      `UPDATE subscriptions SET suspended = 0, manual = 0
       WHERE suspended AND id IN (SELECT value FROM json_each(?)) RETURNING id`,
    )
    .all(JSON.stringify(bills))
    .map(({ id }) => id as number);

/**
 * Puts removed and ended manual bills back on the list when a newly linked bank detects them. Skips
 * bills that were canceled through the app, and bills without a payment since they ended.
 */
export const relistBills = (db: DatabaseSync, bills: readonly number[]): unknown =>
  db
    .prepare(
      `UPDATE subscriptions SET visible = 1, active = 1, end_date = NULL
       WHERE NOT (visible AND active) AND id IN (SELECT value FROM json_each(?))
         AND id NOT IN (SELECT subscription_id FROM cancellation_tickets WHERE completed_at NOT NULL)
         AND (end_date IS NULL OR end_date < (SELECT max(date) FROM transactions
           WHERE subscription_id = subscriptions.id OR id IN (SELECT transaction_id
             FROM detached_transactions WHERE subscription_id = subscriptions.id)))`,
    )
    .run(JSON.stringify(bills));

/** After a bank is linked again, assigns its payments to the same bills as before. */
export function returnPayments(
  db: DatabaseSync,
  userId: string,
  restored: readonly number[],
): void {
  const waiting = db
    .prepare(
      `SELECT DISTINCT subscription_id AS id FROM detached_transactions
       JOIN subscriptions ON subscriptions.id = subscription_id WHERE user_id = ? AND ${IS_LISTED}`,
    )
    .all(userId);
  for (const { id } of waiting) attachPayments(db, id as number);
  applyRulesOf(db, userId, restored);
}
