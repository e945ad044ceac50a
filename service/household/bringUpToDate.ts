/*
 * Carries a user's stored households forward to today. Each row keeps its plan, the last day lived
 * and the state after it. The days since then are simulated from that state, their records go to
 * keepRecords, and the row is advanced before fetchFromBanks runs. Which charges still go on is
 * read from subscriptions first and folded into the state's ended list.
 */
import type { DatabaseSync } from 'node:sqlite';
import { timeZoneOf } from '../auth/timeZone.ts';
import { inTransaction } from '../inTransaction.ts';
import { addDays } from '../support/days.ts';
import { fetchFromBanks, keepRecords } from './bankRecords.ts';
import { lastFetchOn } from './lastFetchOn.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import type { HouseholdState } from './Ledger.ts';
import { simulateDays } from './simulateDays.ts';

interface HouseholdRow {
  id: string;
  user_id: string;
  plan: string;
  last_day: string;
  state: string;
}

/** The household's charges, once its state tells which of them the user has ended. */
function noteEnded(db: DatabaseSync, id: string, state: HouseholdState) {
  // goes_on is 1 for an active charge, and also for an inactive one that is hidden and has no end
  // date.
  const charges = db
    .prepare(
      `SELECT plan_key, active OR (NOT visible AND end_date IS NULL) AS goes_on, price_share
       FROM subscriptions WHERE household_id = ?`,
    )
    .all(id) as { plan_key: string; goes_on: number; price_share: number }[];
  const known = new Set(charges.map((charge) => charge.plan_key));
  // For a charge with a row, the row decides, so one that is active again leaves the list. A key
  // without a row keeps its earlier mark.
  state.ended = [
    ...(state.ended ?? []).filter((key) => !known.has(key)),
    ...charges.filter((charge) => !charge.goes_on).map((charge) => charge.plan_key),
  ];
  return charges;
}

/** Before a bank's charges are forgotten: what was ended today must not go on without them. */
export function keepEnded(db: DatabaseSync, userId: string): void {
  const rows = db.prepare('SELECT id, state FROM households WHERE user_id = ?').all(userId);
  for (const { id, state: text } of rows) {
    const state = JSON.parse(text as string) as HouseholdState;
    noteEnded(db, id as string, state);
    // Once the rows of these charges are gone, noteEnded no longer knows their keys and takes them
    // over from this stored list.
    db.prepare('UPDATE households SET state = ? WHERE id = ?').run(JSON.stringify(state), id!);
  }
}

function continueHousehold(db: DatabaseSync, row: HouseholdRow, today: string): void {
  const { id, user_id: userId } = row;
  const plan = planFrom(JSON.parse(row.plan) as StoredPlan);
  const state = JSON.parse(row.state) as HouseholdState;
  const charges = noteEnded(db, id, state);

  const records = simulateDays(plan, state, {
    from: addDays(row.last_day, 1),
    to: today,
    ended: new Set(state.ended),
    priceShares: new Map(charges.map((charge) => [charge.plan_key, charge.price_share])),
    isInUse: true,
  });
  keepRecords(db, id, records, today);
  // Has to come after simulateDays, which changes state in place. The new last_day keeps the same
  // days from being lived twice.
  db.prepare('UPDATE households SET last_day = ?, state = ? WHERE id = ?').run(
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
    .prepare('SELECT * FROM households WHERE user_id = ? AND last_day < ?')
    .all(userId, today) as unknown as HouseholdRow[];
  // A household that has already reached today is not selected, so a second call on the same day
  // ends here.
  if (rows.length === 0) return;
  inTransaction(db, () => {
    for (const row of rows) continueHousehold(db, row, today);
    db.prepare(
      'UPDATE transactions SET pending = 0 WHERE user_id = ? AND pending = 1 AND posted_date <= ?',
    ).run(userId, today);
    // Only moves last_fetch forward. A null one, as manual accounts have, fails the comparison and
    // stays null.
    db.prepare(
      `UPDATE master_accounts SET last_fetch = ?1
       WHERE user_id = ?2 AND status = 'ok' AND last_fetch < ?1`,
    ).run(lastFetchOn(addDays(today, -1), timeZoneOf(db, userId)), userId);
  });
}
