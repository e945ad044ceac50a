import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { insertRow } from '../../support/insertRow.ts';
import { REQUEST_OF_OTHERS } from '../billNegotiation/findPaymentMethod.ts';
import { copyBill } from '../recurring/joinBills.ts';
import { restoreOwnValues } from '../recurring/takeOver.ts';

/**
 * Tables that refer to a bill. `USER_TABLES` contain what the user has entered about the bill.
 * `REQUEST_TABLES` contain requests about its price or cancellation.
 */
const USER_TABLES = ['subscription_payments', 'income_payers'];
const REQUEST_TABLES = [
  'negotiation_tickets',
  'void_negotiations',
  'cancellation_tickets',
  'outage_refunds',
];

function hand(db: DatabaseSync, tables: readonly string[], from: number, to: number): void {
  for (const table of tables)
    db.prepare(`UPDATE ${table} SET subscription_id = ? WHERE subscription_id = ?`).run(to, from);
}

/**
 * Removes the discounts that a person has negotiated for a bill. Assumes that each negotiation has
 * lowered the price by the same percentage.
 */
function removeDiscountsOf(db: DatabaseSync, bill: number, personId: string): void {
  db.prepare(
    `UPDATE subscriptions SET price_share = coalesce(
       pow(price_share, (SELECT avg(person_id IS NOT ?) FROM negotiation_tickets
         WHERE subscription_id = subscriptions.id AND status = 'lowered')),
       typed ->> 'price_share', 1)
     WHERE id = ?`,
  ).run(personId, bill);
}

/**
 * Restores the price and other values that the user had entered before the bank's values replaced
 * them.
 */
function restoreOwnBill(db: DatabaseSync, bill: number): void {
  // The bill's discounts may have changed since the user's price was stored in `typed`. Adjusts the
  // price to the current discounts.
  db.prepare(
    `UPDATE subscriptions SET typed = json_set(typed, '$.given_amount', NULL, '$.amount', CAST(round(
       coalesce(typed ->> 'amount', typed ->> 'given_amount')
         * price_share / (typed ->> 'price_share')) AS INTEGER))
     WHERE id = ? AND price_share <> typed ->> 'price_share'`,
  ).run(bill);
  restoreOwnValues(db, bill);
}

/**
 * Copies the successful negotiations of `bill` to `charge`. Both are copies of the same bill, so
 * both have the lower price.
 */
function recordAgreements(db: DatabaseSync, bill: number, charge: number): void {
  const agreements = db
    .prepare(
      `SELECT user_id, updated_at, status, ended_on FROM negotiation_tickets
       WHERE subscription_id = ? AND status = 'lowered'`,
    )
    .all(bill);
  // The copies get a yearly saving of 0, so that the app does not count the saving twice.
  for (const agreement of agreements)
    insertRow(db, 'negotiation_tickets', {
      ...agreement,
      id: `negotiation_${randomUUID()}`,
      subscription_id: charge,
      request: REQUEST_OF_OTHERS,
      is_active: 0,
      yearly_saving: 0,
    });
}

/**
 * Finds the manual bills that the bank has also detected. For each, the household keeps the manual
 * bill, and the bank gets a copy.
 */
export function separateManualBills(db: DatabaseSync, bankId: string): void {
  const byHand = db
    .prepare(
      `SELECT subscriptions.id, person_id AS personId, subscriptions.user_id = person_id AS isAtHome
       FROM subscriptions JOIN bank_customers ON bank_customers.id = bank_customer_id
       WHERE bank_customer_id = ? AND manual AND NOT suspended`,
    )
    .all(bankId) as { id: number; personId: string; isAtHome: number }[];
  for (const { id, personId, isAtHome } of byHand) {
    const charge = copyBill(db, id, { manual: 0 });
    if (!isAtHome) {
      removeDiscountsOf(db, id, personId);
      db.prepare(
        'UPDATE negotiation_tickets SET subscription_id = ? WHERE subscription_id = ? AND person_id = ?',
      ).run(charge, id, personId);
    }
    recordAgreements(db, id, charge);
    db.prepare(
      `UPDATE subscriptions SET bank_customer_id = NULL, account_id = NULL, liability_account_id = NULL,
         plan_key = iif(?, plan_key, NULL) WHERE id = ?`,
    ).run(isAtHome, id);
    if (!isAtHome) restoreOwnBill(db, id);
  }
}

/**
 * A partner's bills leave the household with the partner's bank. If the owner has negotiated lower
 * prices for these bills, hidden copies keep the savings and fees.
 */
function keepAgreements(db: DatabaseSync, bankId: string): void {
  const lowered = db
    .prepare(
      `SELECT DISTINCT bill.id, bill.user_id AS ownerId FROM subscriptions AS bill
       JOIN bank_customers ON bank_customers.id = bank_customer_id
       JOIN negotiation_tickets AS ticket ON subscription_id = bill.id
       WHERE bank_customer_id = ? AND bank_customers.person_id <> bill.user_id
         AND ticket.person_id = bill.user_id AND status = 'lowered'`,
    )
    .all(bankId) as { id: number; ownerId: string }[];
  for (const { id, ownerId } of lowered) {
    const kept = copyBill(db, id, {
      bank_customer_id: null,
      plan_key: null,
      account_id: null,
      liability_account_id: null,
      suspended: 1,
      is_draft: 1,
    });
    db.prepare(
      `UPDATE negotiation_tickets SET subscription_id = ?
       WHERE subscription_id = ? AND person_id = ? AND status = 'lowered'`,
    ).run(kept, id, ownerId);
    // Moves the notification, too. Otherwise the owner would be notified of the same savings again.
    db.prepare(
      `UPDATE feed_events SET subscription_id = ?1 WHERE user_id = ?2 AND key IN (
         SELECT 'negotiation_finished:' || id FROM negotiation_tickets WHERE subscription_id = ?1)`,
    ).run(kept, ownerId);
    recordAgreements(db, kept, id);
  }
}

/**
 * Moves a bill to another household, which sees the bill once its bank is linked. A custom category
 * stays behind, because it belongs to the former household.
 */
function moveBill(db: DatabaseSync, bill: number, userId: string): void {
  const moved = copyBill(db, bill, { user_id: userId, suspended: 1 });
  db.prepare(
    `UPDATE subscriptions SET category_id = NULL
     WHERE id = ? AND category_id IN (SELECT id FROM categories WHERE user_id NOT NULL)`,
  ).run(moved);
  hand(db, [...USER_TABLES, ...REQUEST_TABLES], bill, moved);
  for (const table of ['income_payers', ...REQUEST_TABLES])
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

/** Moves an unlinked bank to another household, with its bills and the data about its accounts. */
export function moveBank(db: DatabaseSync, bankId: string, userId: string): void {
  separateManualBills(db, bankId);
  keepAgreements(db, bankId);
  const transactions = bankCustomerKeys(bankId).transaction('*');
  // If the former household restores a deleted bill, the bill must not get this bank's payments
  // back. They now belong to the new household.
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

/** Deletes the bank of a person whose own household was deleted. */
export function deleteBank(db: DatabaseSync, bankId: string): void {
  separateManualBills(db, bankId);
  keepAgreements(db, bankId);
  const accounts = bankCustomerKeys(bankId).account('*');
  db.prepare('DELETE FROM subscriptions WHERE bank_customer_id = ?').run(bankId);
  db.prepare('DELETE FROM balance_alerts WHERE account_id GLOB ?').run(accounts);
  db.prepare('DELETE FROM unlinked_accounts WHERE id GLOB ?').run(accounts);
  db.prepare('DELETE FROM bank_customers WHERE id = ?').run(bankId);
}
