import type { DatabaseSync } from 'node:sqlite';
import { copyBill, joinBills } from './joinBills.ts';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from './monthlySums.ts';
import { type Bill, daysApart, isSameBill, nearestBill } from './nearestBill.ts';
import { usualCategory } from './usualCategory.ts';

/** What a bank tells of a charge, by the columns that hold it. */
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

/** Of a bill's own columns: the user put it on the list, and no linked bank tells of it. */
const IS_BY_HAND = `manual AND NOT asleep AND (plan_key IS NULL OR NOT EXISTS (
  SELECT 1 FROM accounts WHERE accounts.id IN (bill.account_id, bill.liability_account_id)))`;

interface ByHand {
  id: number;
  service_id: string | null;
  custom_name: string | null;
  service_name: string | null;
  is_running: number;
  had_bank: number;
  /** By the user, in place of the bank's. */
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

/** A card is paid under its own name. Its bank's alone may mean anything there. */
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
 * The bill by hand that this charge is, on the list or off it. What another account pays is another,
 * and so is a running trial, of which nothing is charged yet.
 * What was known beside it is the same only if both cost the same on the same day.
 */
export function findByHand(
  db: DatabaseSync,
  userId: string,
  charge: Charge,
  wasBeside: boolean,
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
  if (!wasBeside) return (nearestBill(running, charge) ?? nearestBill(byHand, charge))?.id;
  return running.find(
    (row) =>
      row.had_bank &&
      Math.abs(row.price - charge.price) < 1 &&
      (row.has_day || daysApart(row, charge) === 0),
  )?.id;
}

/** What a bank tells in place of the user. */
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
 * From now on the bank tells its day and price. The rest is the user's, as far as they have said
 * anything of it. What the bank had charged as another bill, `known`, is this one.
 */
export function takeOver(
  db: DatabaseSync,
  id: number,
  found: FoundBill,
  filed: Filed,
  known = id,
): void {
  // Another bank that had it goes on charging what it did.
  const ofOther = db.prepare(
    'SELECT 1 FROM subscriptions WHERE id = ? AND (bank_customer_id <> ? OR plan_key <> ?)',
  );
  if (ofOther.get(id, found.bank_customer_id, found.plan_key)) copyBill(db, id, { asleep: 1 });
  if (known !== id) joinBills(db, known, id);
  // Marked were days on which nothing is due, as the bank now tells.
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
  // A typed name has no company yet, and so no logo, and nobody to lower or cancel it.
  db.prepare(
    `UPDATE subscriptions SET service_id = coalesce(service_id, :service_id),
       service_type = iif(:is_filed, service_type, :service_type),
       category_id = iif(:is_filed, category_id, :category_id) WHERE id = :id`,
  ).run({ ...filed, is_filed: Number(category !== usualCategory(type)), id });
}

/** The bank has no say in it any more. What was paid meanwhile isn't owed again. */
export function returnTyped(db: DatabaseSync, id: number): void {
  const columns = TYPED.map((name) => `${name} = typed ->> '${name}'`);
  db.prepare(
    `UPDATE subscriptions SET ${columns.join()}, typed = NULL,
       category_id = iif(is_filed_by_user, category_id,
         (SELECT id FROM categories WHERE id = typed ->> 'category_id')),
       first_due_date = nullif(max(coalesce(first_due_date, ''), coalesce(typed ->> 'first_due_date', '')), '')
     WHERE id = ? AND typed NOT NULL`,
  ).run(id);
}

/** Cards have no price of their own: without their bank, what the user expected of them holds again. */
export function returnTypedOfCards(db: DatabaseSync, userId: string): void {
  const bills = db.prepare(
    `SELECT id FROM subscriptions AS bill
     WHERE user_id = ? AND typed NOT NULL AND amount IS NULL AND ${IS_BY_HAND}`,
  );
  for (const { id } of bills.all(userId)) returnTyped(db, id as number);
}
