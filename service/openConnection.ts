import { chmodSync, existsSync, mkdirSync, readdirSync, rmSync, statSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';
import { DatabaseSync, type StatementSync } from 'node:sqlite';
import { dataVersion } from './dataVersion.ts';
import { discover, inOrder } from './discover.ts';
import type { Samples } from './domain.ts';
import { inTransaction } from './inTransaction.ts';

/** They belong to the data file: left behind, they would be played into a new one. */
export const SIDE_FILES = ['-wal', '-shm'];

/** The same questions come again and again, and to read one takes about as long as to answer it. */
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

/** Today's tables, and in them what all users share. */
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
      // Another start may have renamed the file. If it is still there, its disk may have no permissions.
      if (existsSync(file))
        console.warn(`Other users of this machine may read ${file}: ${(error as Error).message}`);
    }
  }
}

/** A data file that loses nothing committed, whenever the process or the machine stops. */
export function openConnection(path: string, { reset = false } = {}): DatabaseSync {
  if (path !== ':memory:') {
    mkdirSync(dirname(path), { recursive: true });
    if (reset) for (const suffix of ['', ...SIDE_FILES]) rmSync(path + suffix, { force: true });
  }
  const db = new Connection(path);
  // The log gets the file's permissions when it is created.
  if (path !== ':memory:') keepPrivate(path);
  db.exec(`
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;
    -- Deleted text would otherwise stay in the file.
    PRAGMA secure_delete = ON;
  `);
  inTransaction(db, () => {
    if (!db.prepare('SELECT 1 FROM sqlite_schema').get()) createTables(db);
  });
  return db;
}
