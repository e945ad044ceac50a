import type { DatabaseSync } from 'node:sqlite';
import { inTransaction } from '../inTransaction.ts';
import { addDays } from '../support/days.ts';
import { householdKeys } from './householdKeys.ts';
import { lastFetchOn } from './lastFetchOn.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import type { HouseholdState } from './Ledger.ts';
import { simulateDays } from './simulateDays.ts';
import { storeSimulation } from './storeSimulation.ts';
import { storeStatements } from './storeStatements.ts';

interface HouseholdRow {
  id: string;
  user_id: string;
  plan: string;
  last_day: string;
  state: string;
}

function continueHousehold(db: DatabaseSync, row: HouseholdRow, today: string): void {
  const { id, user_id: userId } = row;
  const plan = planFrom(JSON.parse(row.plan) as StoredPlan);
  const state = JSON.parse(row.state) as HouseholdState;
  const keys = householdKeys(id);

  const charges = db
    .prepare(
      `SELECT plan_key, active OR (NOT visible AND end_date IS NULL) AS goes_on, price_share
       FROM subscriptions WHERE household_id = ?`,
    )
    .all(id) as { plan_key: string; goes_on: number; price_share: number }[];
  // What the user keeps by hand is not written on for them.
  const isConnected = db.prepare(
    `SELECT 1 FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
     WHERE accounts.id = ? AND master_accounts.status = 'ok' AND accounts.source <> 'manual'`,
  );
  const silent = plan.accounts.filter(({ key }) => !isConnected.get(keys.account(key)));

  const days = simulateDays(plan, state, {
    from: addDays(row.last_day, 1),
    to: today,
    ended: new Set(charges.filter((charge) => !charge.goes_on).map((charge) => charge.plan_key)),
    priceShares: new Map(charges.map((charge) => [charge.plan_key, charge.price_share])),
    lastDays: Object.fromEntries(silent.map(({ key }) => [key, row.last_day])),
  });
  storeSimulation(db, { id, userId }, days, today);
  storeStatements(db, id, state);
  db.prepare(
    'UPDATE transactions SET pending = 0 WHERE user_id = ? AND pending = 1 AND posted_date <= ?',
  ).run(userId, today);
  db.prepare(
    `UPDATE master_accounts SET last_fetch = ?1
     WHERE user_id = ?2 AND status = 'ok' AND last_fetch < ?1`,
  ).run(lastFetchOn(addDays(today, -1)), userId);
  db.prepare('UPDATE households SET last_day = ?, state = ? WHERE id = ?').run(
    today,
    JSON.stringify(state),
    id,
  );
}

/**
 * Adds the days that passed since the data was last used. What is there stays as it is, with all
 * that the user changed.
 */
export function bringUpToDate(db: DatabaseSync, userId: string, today: string): void {
  const rows = db
    .prepare('SELECT * FROM households WHERE user_id = ? AND last_day < ?')
    .all(userId, today) as unknown as HouseholdRow[];
  if (rows.length === 0) return;
  inTransaction(db, () => {
    for (const row of rows) continueHousehold(db, row, today);
  });
}
