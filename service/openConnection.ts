import { chmodSync, existsSync, mkdirSync, readdirSync, rmSync, statSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';
import { DatabaseSync, type StatementSync } from 'node:sqlite';
import { dataVersion } from './dataVersion.ts';
import { discover, inOrder } from './discover.ts';
import type { Samples } from './domain.ts';
import { inTransaction } from './inTransaction.ts';

/**
 * SQLite's files next to the data file. They must be moved or deleted with it, otherwise SQLite
 * would add their content to a new data file.
 */
export const SIDE_FILES = ['-wal', '-shm'];

/** Reuses prepared statements, because preparing one takes about as long as running it. */
class Connection extends DatabaseSync {
  readonly #statements = new Map<string, StatementSync>();

  override prepare(sql: string): StatementSync {
    const known = this.#statements.get(sql);
    if (known) return known;
    const statement = super.prepare(sql);
    this.#statements.set(sql, statement);
    return statement;
  }

  override deserialize(image: Uint8Array): void {
    this.#statements.clear();
    super.deserialize(image);
  }
}

/** Creates all tables of this version, and the rows that all users share. */
export function createTables(db: DatabaseSync): void {
  for (const { value } of discover<string>('tables')) db.exec(value);
  db.exec(`PRAGMA user_version = ${dataVersion()}`);
  for (const { value } of inOrder(discover<Samples>('samples'))) value.catalog?.(db);
}

/** Keeps other users of the machine from reading the data file, its log and every copy of it. */
function keepPrivate(path: string): void {
  const { name, ext } = parse(path);
  for (const entry of readdirSync(dirname(path))) {
    if (!entry.startsWith(name) || !entry.includes(ext)) continue;
    const file = join(dirname(path), entry);
    try {
      if (statSync(file).mode & 0o077) chmodSync(file, 0o600);
    } catch (error) {
      // If the file no longer exists, another process of the service has renamed it, and nothing is
      // wrong. If it still exists, its disk may not support permissions.
      if (existsSync(file))
        console.warn(`Other users of this machine may read ${file}: ${(error as Error).message}`);
    }
  }
}

/**
 * Opens the data file, and creates its tables if it is new. Committed changes survive even a crash
 * or a power failure.
 */
export function openConnection(path: string, { reset = false } = {}): DatabaseSync {
  if (path !== ':memory:') {
    mkdirSync(dirname(path), { recursive: true });
    if (reset) for (const suffix of ['', ...SIDE_FILES]) rmSync(path + suffix, { force: true });
  }
  const db = new Connection(path);
  // Must run before SQLite creates its log, because the log gets the permissions of the data file.
  if (path !== ':memory:') keepPrivate(path);
  db.exec(`
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;
    -- Overwrites deleted data, which would otherwise stay in the file.
    PRAGMA secure_delete = ON;
  `);
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM sqlite_schema').get()) createTables(db);
  });
  return db;
}
