import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { inTransaction } from '../inTransaction.ts';
import { openConnection } from '../openConnection.ts';
import { bringUpToDate } from './bringUpToDate.ts';
import { createSampleUsers } from './createSampleUsers.ts';
import { createDataTables } from './tables.ts';

/** The service's data, up to `today`; made with its sample users where there is none yet. */
export function openDatabase(
  path: string,
  { reset = false, today = DateTime.local().toISODate() } = {},
): DatabaseSync {
  const db = openConnection(path, { reset });
  createDataTables(db);
  // Asked within the transaction: two services may start on one file at the same moment.
  inTransaction(db, () => {
    const isFilled = db.prepare('SELECT 1 FROM households').get() !== undefined;
    if (isFilled) bringUpToDate(db, today);
    else createSampleUsers(db, today);
  });
  return db;
}
