import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { inTransaction } from './inTransaction.ts';
import { openConnection } from './openConnection.ts';
import { registerSampleUsers } from './sampleUsers.ts';

/**
 * Opens the service's database. If it is new, adds users with sample data, such as
 * `sam@example.com`.
 */
export function openDatabase(
  path: string,
  { reset = false, today = DateTime.local().toISODate() } = {},
): DatabaseSync {
  const db = openConnection(path, { reset });
  // Checks for users inside the transaction, so that two services that start at the same time do
  // not both add the sample users.
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM users').get()) registerSampleUsers(db, today);
  });
  return db;
}
