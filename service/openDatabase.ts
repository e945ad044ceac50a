import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { inTransaction } from './inTransaction.ts';
import { openConnection } from './openConnection.ts';
import { registerSampleUsers } from './sampleUsers.ts';

/** Opens the service's database. If it is new, adds the sign-ins of the sample users. */
export function openDatabase(
  path: string,
  { reset = false, today = DateTime.local().toISODate() } = {},
): DatabaseSync {
  const db = openConnection(path, { reset });
  // Checks inside the transaction, because two services may start on one file at the same time.
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM users').get()) registerSampleUsers(db, today);
  });
  return db;
}
