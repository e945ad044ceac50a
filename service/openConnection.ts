import { mkdirSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { dataVersion, SIDE_FILES } from './dataVersion.ts';
import { discover, inOrder } from './discover.ts';
import type { Samples } from './domain.ts';
import { inTransaction } from './inTransaction.ts';

/** A data file that loses nothing committed, whenever the process or the machine stops. */
export function openConnection(path: string, { reset = false } = {}): DatabaseSync {
  if (path !== ':memory:') {
    mkdirSync(dirname(path), { recursive: true });
    if (reset) for (const suffix of ['', ...SIDE_FILES]) rmSync(path + suffix, { force: true });
  }
  const db = new DatabaseSync(path);
  db.exec(`
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;
  `);
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM sqlite_schema').get()) {
      for (const { value } of discover<string>('tables')) db.exec(value);
      db.exec(`PRAGMA user_version = ${dataVersion()}`);
    }
    for (const { value } of inOrder(discover<Samples>('samples'))) value.catalog?.(db);
  });
  return db;
}
