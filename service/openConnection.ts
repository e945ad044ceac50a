import { mkdirSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { createAuthTables } from './auth/tables.ts';
import { createDataTables } from './data/tables.ts';

/** A data file that loses nothing committed, whenever the process or the machine stops. */
export function openConnection(path: string, { reset = false } = {}): DatabaseSync {
  if (path !== ':memory:') {
    mkdirSync(dirname(path), { recursive: true });
    // The two side files belong to the old data: left behind, they would be played into the new.
    if (reset) for (const suffix of ['', '-wal', '-shm']) rmSync(path + suffix, { force: true });
  }
  const db = new DatabaseSync(path);
  db.exec(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;
    PRAGMA busy_timeout = 5000;
  `);
  createAuthTables(db);
  createDataTables(db);
  return db;
}
