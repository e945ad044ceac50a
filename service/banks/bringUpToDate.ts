import type { DatabaseSync } from 'node:sqlite';
import { timeZoneOf } from '../auth/timeZone.ts';
import { inTransaction } from '../inTransaction.ts';
import { addDays } from '../support/days.ts';
import { fetchFromBanks, keepRecords } from './bankRecords.ts';
import { lastFetchOn } from './lastFetchOn.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import type { BankCustomerState } from './Ledger.ts';
import { simulateDays } from './simulateDays.ts';

interface CustomerRow {
  id: string;
  user_id: string;
  plan: string;
  last_day: string;
  state: string;
}

/** What the user made of the customer's charges, whether their bank is linked or not. */
const chargesOf = (db: DatabaseSync, id: string) =>
  db
    .prepare(
      `SELECT plan_key, active OR (NOT visible AND end_date IS NULL) AS goes_on, price_share
       FROM subscriptions WHERE bank_customer_id = ?`,
    )
    .all(id) as { plan_key: string; goes_on: number; price_share: number }[];

function continueCustomer(db: DatabaseSync, row: CustomerRow, today: string): void {
  const { id, user_id: userId } = row;
  const plan = planFrom(JSON.parse(row.plan) as StoredPlan);
  const state = JSON.parse(row.state) as BankCustomerState;
  const charges = chargesOf(db, id);

  const records = simulateDays(plan, state, {
    from: addDays(row.last_day, 1),
    to: today,
    ended: new Set(charges.filter(({ goes_on }) => !goes_on).map(({ plan_key }) => plan_key)),
    priceShares: new Map(charges.map((charge) => [charge.plan_key, charge.price_share])),
    isInUse: true,
  });
  keepRecords(db, id, records, today);
  db.prepare('UPDATE bank_customers SET last_day = ?, state = ? WHERE id = ?').run(
    today,
    JSON.stringify(state),
    id,
  );
  fetchFromBanks(db, { id, userId, state, today });
}

/**
 * Adds the days that passed since the data was last used. What is there stays as it is, with all
 * that the user changed.
 */
export function bringUpToDate(db: DatabaseSync, userId: string, today: string): void {
  const rows = db
    .prepare('SELECT * FROM bank_customers WHERE user_id = ? AND last_day < ?')
    .all(userId, today) as unknown as CustomerRow[];
  if (rows.length === 0) return;
  inTransaction(db, () => {
    for (const row of rows) continueCustomer(db, row, today);
    db.prepare(
      'UPDATE transactions SET pending = 0 WHERE user_id = ? AND pending = 1 AND posted_date <= ?',
    ).run(userId, today);
    db.prepare(
      `UPDATE master_accounts SET last_fetch = ?1
       WHERE user_id = ?2 AND status = 'ok' AND last_fetch < ?1`,
    ).run(lastFetchOn(addDays(today, -1), timeZoneOf(db, userId)), userId);
  });
}
