import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { inTransaction } from './inTransaction.ts';
import { openConnection } from './openConnection.ts';
import { registerSampleUsers } from './sampleUsers.ts';

/** The service's data, with the sign-ins of the sample users where it is new. */
export function openDatabase(
  path: string,
  { reset = false, today = DateTime.local().toISODate() } = {},
): DatabaseSync {
  const db = openConnection(path, { reset });
  // Asked within the transaction: two services may start on one file at the same moment.
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM users').get()) registerSampleUsers(db, today);
  });
  return db;
}
