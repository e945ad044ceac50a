import type { DatabaseSync } from 'node:sqlite';
import { inTransaction } from '../inTransaction.ts';
import { addDays } from '../support/days.ts';
import { householdKeys } from './householdKeys.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import { simulateDays, type HouseholdState } from './simulateDays.ts';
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

  const ended = db
    .prepare(
      `SELECT plan_key FROM subscriptions
       WHERE household_id = ? AND (active = 0 OR visible = 0)`,
    )
    .all(id)
    .map((subscription) => subscription['plan_key'] as string);
  // What the user keeps by hand is not written on for them.
  const isConnected = db.prepare(
    `SELECT 1 FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
     WHERE accounts.id = ? AND master_accounts.status = 'ok' AND accounts.source <> 'manual'`,
  );
  const silent = plan.accounts.filter(({ key }) => !isConnected.get(keys.account(key)));

  const days = simulateDays(plan, state, {
    from: addDays(row.last_day, 1),
    to: today,
    ended: new Set(ended),
    lastDays: Object.fromEntries(silent.map(({ key }) => [key, row.last_day])),
  });
  storeSimulation(db, { id, userId }, days, today);
  storeStatements(db, id, state);
  db.prepare(
    'UPDATE transactions SET pending = 0 WHERE user_id = ? AND pending = 1 AND posted_date <= ?',
  ).run(userId, today);
  db.prepare(
    `UPDATE master_accounts SET last_fetch = ?
     WHERE user_id = ? AND status = 'ok' AND last_fetch < ?`,
  ).run(`${addDays(today, -1)}T21:40:00.000Z`, userId, `${addDays(today, -1)}T21:40:00.000Z`);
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
