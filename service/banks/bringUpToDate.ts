/*
 * Catches up a user's stored bank data to a given day. Each customer whose `last_day` has passed
 * resumes from its saved state, and the new records, state and `last_day` are written before the
 * banks' deliveries are fetched. All of this runs in one `inTransaction` call, and a second call
 * for the same day does nothing.
 */
import type { DatabaseSync } from 'node:sqlite';
import { timeZoneOf } from '../auth/timeZone.ts';
import { inTransaction } from '../inTransaction.ts';
import { addDays } from '../support/days.ts';
import { fetchFromBanks, keepRecords } from './bankRecords.ts';
import { lastFetchOn } from './lastFetchOn.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import type { BankCustomerState } from './Ledger.ts';
import { simulateDays } from './simulateDays.ts';
import { readTerms } from './readTerms.ts';

interface CustomerRow {
  id: string;
  user_id: string;
  plan: string;
  last_day: string;
  state: string;
}

function continueCustomer(db: DatabaseSync, row: CustomerRow, today: string): void {
  const { id, user_id: userId } = row;
  const plan = planFrom(JSON.parse(row.plan) as StoredPlan);
  const state = JSON.parse(row.state) as BankCustomerState;

  // With a `last_day` of 2027-01-20, this starts on 2027-01-21, so no day is simulated twice.
  // `state` is saved again below, so it must be advanced in place.
  const records = simulateDays(plan, state, {
    from: addDays(row.last_day, 1),
    to: today,
    ...readTerms(db, id),
    isAfterHistory: true,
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
 * Simulates the days since the user's data was last updated, and adds what their banks deliver.
 * Existing transactions keep all changes that the user has made.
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
    // Using yesterday keeps the sync time in the past even just after midnight. The last condition
    // stops it from moving backwards.
    db.prepare(
      `UPDATE master_accounts SET last_fetch = ?1
       WHERE user_id = ?2 AND status = 'ok' AND last_fetch < ?1`,
    ).run(lastFetchOn(addDays(today, -1), timeZoneOf(db, userId)), userId);
  });
}
