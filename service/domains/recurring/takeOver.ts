import type { DatabaseSync } from 'node:sqlite';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from './monthlySums.ts';
import { type Company, nearestBill } from './nearestBill.ts';
import { usualCategory } from './usualCategory.ts';

/** What a bank tells of a charge, by the columns that hold it. */
export interface FoundBill {
  household_id: string;
  plan_key: string;
  account_id: string;
  liability_account_id: string | null;
  amount: number | null;
  frequency: number;
  anchor_date: string;
  fluctuates: number;
}

interface Filed {
  service_type: string;
  category_id: string;
}

interface ByHand {
  id: number;
  service_id: string | null;
  custom_name: string | null;
  service_name: string | null;
  is_running: number;
  price: number;
}

/** The bill by hand that this charge is, on the list or off it. What another account pays is another. */
export function findByHand(
  db: DatabaseSync,
  userId: string,
  charge: { company: Company; type: string; price: number; account: string },
): number | undefined {
  if (![...BILL_TYPES, ...SUBSCRIPTION_TYPES].includes(charge.type)) return undefined;
  const byHand = (
    db
      .prepare(
        `SELECT bill.id, service_id, custom_name, services.name AS service_name, visible AND active AS is_running,
           coalesce(given_amount, amount, 0) AS price
         FROM subscriptions AS bill LEFT JOIN services ON services.id = service_id
         WHERE user_id = ? AND manual AND plan_key IS NULL AND NOT is_income AND NOT is_draft
           AND NOT EXISTS (SELECT 1 FROM transactions
             WHERE subscription_id = bill.id AND transactions.account_id <> ?)`,
      )
      .all(userId, charge.account) as unknown as ByHand[]
  ).map((row) => ({
    ...row,
    company: { service: row.service_id, names: [row.custom_name, row.service_name] },
  }));
  const running = byHand.filter((row) => row.is_running);
  return (nearestBill(running, charge) ?? nearestBill(byHand, charge))?.id;
}

/**
 * From now on the bank tells its day and price. The rest is the user's, as far as they have said
 * anything of it.
 */
export function takeOver(db: DatabaseSync, id: number, found: FoundBill, filed: Filed): void {
  // Marked were days on which nothing is due, as the bank now tells.
  db.prepare(
    `DELETE FROM subscription_payments WHERE subscription_id IN
       (SELECT id FROM subscriptions WHERE id = ? AND plan_key IS NULL)`,
  ).run(id);
  const columns = Object.keys(found).map((name) => `${name} = :${name}`);
  db.prepare(
    `UPDATE subscriptions SET ${columns.join()}, given_amount = NULL, amount_given_on = NULL,
       first_due_date = NULL, due_date_given_on = NULL, trial_end_date = NULL WHERE id = :id`,
  ).run({ ...found, id });
  db.prepare(
    `UPDATE subscriptions SET amount = CAST(round(amount * price_share) AS INTEGER)
     WHERE id = ? AND price_share < 1`,
  ).run(id);
  const { service_type: type, category_id: category } = db
    .prepare('SELECT service_type, category_id FROM subscriptions WHERE id = ?')
    .get(id)! as unknown as Filed;
  if (category === usualCategory(type))
    db.prepare(
      'UPDATE subscriptions SET service_type = :service_type, category_id = :category_id WHERE id = :id',
    ).run({ ...filed, id });
}
