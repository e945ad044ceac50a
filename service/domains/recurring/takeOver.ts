import type { DatabaseSync } from 'node:sqlite';
import { copyBill, joinBills } from './joinBills.ts';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from './monthlySums.ts';
import { type Bill, daysApart, isSameBill, nearestBill } from './nearestBill.ts';
import { usualCategory } from './usualCategory.ts';

/** The details of a charge at a bank, named after the table columns that store them. */
export interface FoundBill {
  bank_customer_id: string;
  plan_key: string;
  account_id: string;
  liability_account_id: string | null;
  amount: number | null;
  frequency: number;
  anchor_date: string;
  fluctuates: number;
}

interface Filed {
  service_id: string | null;
  service_type: string;
  category_id: string;
}

/** SQL condition for a manual bill that no linked bank has detected. */
const IS_BY_HAND = `manual AND NOT suspended AND (plan_key IS NULL OR NOT EXISTS (
  SELECT 1 FROM accounts WHERE accounts.id IN (bill.account_id, bill.liability_account_id)))`;

interface ByHand {
  id: number;
  service_id: string | null;
  custom_name: string | null;
  service_name: string | null;
  is_running: number;
  had_bank: number;
  /** 1 if the user entered a due day that replaces the bank's. */
  has_day: number;
  price: number;
  frequency: number | null;
  anchor: string | null;
}

export interface Charge extends Bill {
  type: string;
  account: string;
  foundOn: string;
}

/**
 * Returns a card's name: "Harborview Card Payment" becomes "harborview card". The bank's name alone
 * is not enough, because other bills may have it, too.
 */
const paidCard = ({ company }: Bill): string =>
  (company.names[0] ?? '')
    .trim()
    .toLowerCase()
    .replace(/ payment$/, '');

function isCharge(typed: Bill, charge: Charge): boolean {
  if (charge.type === 'credit_card_payment') return paidCard(typed) === paidCard(charge);
  return [...BILL_TYPES, ...SUBSCRIPTION_TYPES].includes(charge.type) && isSameBill(typed, charge);
}

/**
 * Finds the manual bill for a charge that a bank has detected. If the charge already has a bill
 * (`hadOwnBill`), the manual bill may be a separate contract. So it must also have the same price.
 */
export function findManualBill(
  db: DatabaseSync,
  userId: string,
  charge: Charge,
  hadOwnBill: boolean,
): number | undefined {
  const byHand = (
    db
      .prepare(
        `SELECT bill.id, service_id, custom_name, services.name AS service_name, visible AND active AS is_running,
           plan_key NOT NULL AS had_bank, due_date_given_on NOT NULL AS has_day,
           coalesce(amount / price_share, given_amount, 0) AS price, frequency, anchor_date AS anchor
         FROM subscriptions AS bill LEFT JOIN services ON services.id = service_id
         WHERE user_id = ? AND ${IS_BY_HAND} AND NOT is_income AND NOT is_draft
           AND NOT (visible AND active AND coalesce(trial_end_date, '') >= ?)
           AND NOT EXISTS (SELECT 1 FROM transactions
             WHERE subscription_id = bill.id AND transactions.account_id <> ?)`,
      )
      .all(userId, charge.foundOn, charge.account) as unknown as ByHand[]
  )
    .map((row) => ({
      ...row,
      company: { service: row.service_id, names: [row.custom_name, row.service_name] },
    }))
    .filter((row) => isCharge(row, charge));
  const running = byHand.filter((row) => row.is_running);
  if (!hadOwnBill) return (nearestBill(running, charge) ?? nearestBill(byHand, charge))?.id;
  return running.find(
    (row) =>
      row.had_bank &&
      Math.abs(row.price - charge.price) < 1 &&
      (row.has_day || daysApart(row, charge) === 0),
  )?.id;
}

/**
 * Columns of a manual bill that get the bank's values once a bank detects the bill. The user's own
 * values are stored in `typed`, so that they can be restored.
 */
const TYPED = [
  'amount',
  'given_amount',
  'amount_given_on',
  'frequency',
  'anchor_date',
  'due_date_given_on',
  'fluctuates',
  'service_type',
];

/**
 * Replaces a manual bill's price and due day with the bank's, and keeps other values that the user
 * has set. If the bank's charge already had a separate bill (`known`), merges the two bills.
 */
export function takeOver(
  db: DatabaseSync,
  id: number,
  found: FoundBill,
  filed: Filed,
  known = id,
): void {
  // If another bank has detected this bill before, keeps a suspended copy. The copy is restored
  // when that bank is linked again.
  const ofOther = db.prepare(
    'SELECT 1 FROM subscriptions WHERE id = ? AND (bank_customer_id <> ? OR plan_key <> ?)',
  );
  if (ofOther.get(id, found.bank_customer_id, found.plan_key)) copyBill(db, id, { suspended: 1 });
  if (known !== id) joinBills(db, known, id);
  // The user may have marked due days as paid. Deletes these marks, because the bank sets different
  // due days from now on.
  db.prepare(
    `DELETE FROM subscription_payments WHERE subscription_id IN
       (SELECT id FROM subscriptions WHERE id = ? AND plan_key IS NULL)`,
  ).run(id);
  const columns = Object.keys(found).map((name) => `${name} = :${name}`);
  const typed = [...TYPED, 'first_due_date', 'category_id', 'price_share'].map(
    (name) => `'${name}', ${name}`,
  );
  db.prepare(
    `UPDATE subscriptions SET ${columns.join()}, typed = coalesce(typed, json_object(${typed.join()})),
       given_amount = NULL, amount_given_on = NULL, first_due_date = NULL, due_date_given_on = NULL,
       trial_end_date = NULL WHERE id = :id`,
  ).run({ ...found, id });
  db.prepare(
    `UPDATE subscriptions SET amount = CAST(round(amount * price_share) AS INTEGER)
     WHERE id = ? AND price_share < 1`,
  ).run(id);
  const { service_type: type, category_id: category } = db
    .prepare('SELECT service_type, category_id FROM subscriptions WHERE id = ?')
    .get(id)! as unknown as Filed;
  // The bill may have only a name. Adds its service, without which it would have no logo and could
  // not be lowered or canceled.
  db.prepare(
    `UPDATE subscriptions SET service_id = coalesce(service_id, :service_id),
       service_type = iif(:is_filed, service_type, :service_type),
       category_id = iif(:is_filed, category_id, :category_id) WHERE id = :id`,
  ).run({ ...filed, is_filed: Number(category !== usualCategory(type)), id });
}

/**
 * Restores the values that the user had entered before the bank's values replaced them. Keeps the
 * current `first_due_date` if it is later than the user's, so that paid charges are not due again.
 */
export function restoreOwnValues(db: DatabaseSync, id: number): void {
  const columns = TYPED.map((name) => `${name} = typed ->> '${name}'`);
  db.prepare(
    `UPDATE subscriptions SET ${columns.join()}, typed = NULL,
       category_id = iif(is_filed_by_user, category_id,
         (SELECT id FROM categories WHERE id = typed ->> 'category_id')),
       first_due_date = nullif(max(coalesce(first_due_date, ''), coalesce(typed ->> 'first_due_date', '')), '')
     WHERE id = ? AND typed NOT NULL`,
  ).run(id);
}

/**
 * Restores the user's own values for card payments whose bank is unlinked. Other bills keep the
 * bank's last price, but a card payment has no fixed price.
 */
export function restoreOwnValuesOfCards(db: DatabaseSync, userId: string): void {
  const bills = db.prepare(
    `SELECT id FROM subscriptions AS bill
     WHERE user_id = ? AND typed NOT NULL AND amount IS NULL AND ${IS_BY_HAND}`,
  );
  for (const { id } of bills.all(userId)) restoreOwnValues(db, id as number);
}
