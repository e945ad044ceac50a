/*
 * Updates the row of one connection, then runs the fetch for each bank customer of the user,
 * whichever connection they belong to.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';
import { fetchFromBanks } from '../../banks/bankRecords.ts';
import type { BankCustomerState } from '../../banks/Ledger.ts';

/**
 * Marks a broken connection as working, and fetches the bank data that is missing since it broke.
 */
export function repairConnection(
  db: DatabaseSync,
  userId: string,
  connectionId: string,
  now: DateTime,
): void {
  db.prepare(
    `UPDATE master_accounts SET status = 'ok', meta_status = 'ok', error_dismissed_at = NULL,
       last_fetch = ? WHERE id = ?`,
  ).run(now.toUTC().toISO()!, connectionId);
  const customers = db
    .prepare('SELECT id, last_day, state FROM bank_customers WHERE user_id = ?')
    .all(userId) as { id: string; last_day: string; state: string }[];
  for (const { id, last_day: today, state } of customers) {
    // `today` is the customer's own stored `last_day`. The `now` of the caller only sets
    // `last_fetch`, so the two can differ.
    fetchFromBanks(db, { id, userId, today, state: JSON.parse(state) as BankCustomerState });
  }
}
