import type { DatabaseSync } from 'node:sqlite';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { copyBill } from '../recurring/joinBills.ts';
import { returnTyped } from '../recurring/takeOver.ts';

/** What hangs on a bill: what was said of it, and what was done about its price. */
const MARKS = ['subscription_payments', 'income_payers'];
const DEALS = [
  'negotiation_tickets',
  'void_negotiations',
  'cancellation_tickets',
  'outage_refunds',
];

function hand(db: DatabaseSync, tables: readonly string[], from: number, to: number): void {
  for (const table of tables)
    db.prepare(`UPDATE ${table} SET subscription_id = ? WHERE subscription_id = ?`).run(to, from);
}

/** What the user has put on the list stays there. The bank's charge is another bill from now on. */
export function partBillsByHand(db: DatabaseSync, bankId: string): void {
  const byHand = db.prepare(
    'SELECT id FROM subscriptions WHERE bank_customer_id = ? AND manual AND NOT asleep',
  );
  for (const { id } of byHand.all(bankId) as { id: number }[]) {
    hand(db, DEALS, id, copyBill(db, id, { manual: 0 }));
    db.prepare(
      `UPDATE subscriptions SET bank_customer_id = NULL, plan_key = NULL, account_id = NULL,
         liability_account_id = NULL, price_share = 1 WHERE id = ?`,
    ).run(id);
    returnTyped(db, id);
  }
}

/**
 * A bill gets another number there: whatever names the old one, such as a rule, finds it deleted. It
 * sleeps until its bank is linked, filed where the bank would file it if the category was somebody's own.
 */
function moveBill(db: DatabaseSync, bill: number, userId: string): void {
  const moved = copyBill(db, bill, { user_id: userId, asleep: 1 });
  db.prepare(
    `UPDATE subscriptions SET category_id = NULL
     WHERE id = ? AND category_id IN (SELECT id FROM categories WHERE user_id NOT NULL)`,
  ).run(moved);
  hand(db, [...MARKS, ...DEALS], bill, moved);
  for (const table of ['income_payers', ...DEALS])
    db.prepare(`UPDATE OR REPLACE ${table} SET user_id = ? WHERE subscription_id = ?`).run(
      userId,
      moved,
    );
  db.prepare(
    `UPDATE negotiation_fees SET user_id = ? WHERE paid_on IS NULL AND ticket_id IN
       (SELECT id FROM negotiation_tickets WHERE subscription_id = ?)`,
  ).run(userId, moved);
  db.prepare('DELETE FROM feed_events WHERE subscription_id = ?').run(bill);
  db.prepare('DELETE FROM subscriptions WHERE id = ?').run(bill);
}

/** A bank that isn't linked goes to another user, with all that waits for it. */
export function moveBank(db: DatabaseSync, bankId: string, userId: string): void {
  const transactions = bankCustomerKeys(bankId).transaction('*');
  // There it files its payments anew, and here nobody may get them back.
  db.prepare('DELETE FROM detached_transactions WHERE transaction_id GLOB ?').run(transactions);
  db.prepare('UPDATE fee_refund_requests SET user_id = ? WHERE transaction_id GLOB ?').run(
    userId,
    transactions,
  );
  for (const { id } of db
    .prepare('SELECT id FROM subscriptions WHERE bank_customer_id = ?')
    .all(bankId))
    moveBill(db, id as number, userId);
  const accounts = bankCustomerKeys(bankId).account('*');
  db.prepare('UPDATE balance_alerts SET user_id = ? WHERE account_id GLOB ?').run(userId, accounts);
  db.prepare('UPDATE unlinked_accounts SET user_id = ? WHERE id GLOB ?').run(userId, accounts);
  db.prepare('UPDATE bank_customers SET user_id = ? WHERE id = ?').run(userId, bankId);
}

/** Of somebody who has no home any more. */
export function deleteBank(db: DatabaseSync, bankId: string): void {
  const accounts = bankCustomerKeys(bankId).account('*');
  db.prepare('DELETE FROM subscriptions WHERE bank_customer_id = ?').run(bankId);
  db.prepare('DELETE FROM balance_alerts WHERE account_id GLOB ?').run(accounts);
  db.prepare('DELETE FROM unlinked_accounts WHERE id GLOB ?').run(accounts);
  db.prepare('DELETE FROM bank_customers WHERE id = ?').run(bankId);
}
