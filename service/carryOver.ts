import {
  accessSync,
  constants,
  existsSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { extname } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { dataVersion } from './dataVersion.ts';
import { FORMER_NAMES } from './formerNames.ts';
import { inTransaction } from './inTransaction.ts';
import { createTables, SIDE_FILES } from './openConnection.ts';
import { registerSampleUsers, removeSampleUsers } from './sampleUsers.ts';

/** The longest time to wait while another process of the service uses the data file. */
const PATIENCE_MS = 60_000;

/**
 * SQLite's error codes for problems of the machine, such as a locked file, missing permissions or a
 * full disk.
 */
const NOT_THE_DATA = [3, 5, 6, 7, 8, 10, 13, 14];

/** Whether an error comes from the content of the data file, not from the disk or from permissions. */
export const isAboutData = (error: unknown) =>
  !(error as NodeJS.ErrnoException).syscall &&
  !NOT_THE_DATA.includes((error as { errcode?: number }).errcode! & 255);

/** SQLite's error codes for a damaged file, and for a file that is not a database. */
const UNREADABLE = [11, 26];

const cantCarryOver = (error: unknown, kept: string) =>
  `Your data could not be carried over to this version: ${(error as Error).message}. The old file was kept as ${kept}, and the app starts with fresh sample data.`;

/**
 * Whether another version wrote the data file. An empty file has no version, so it is not outdated.
 */
const isOutdated = (db: DatabaseSync): boolean =>
  db.prepare('SELECT 1 FROM sqlite_schema').get() !== undefined &&
  db.prepare('PRAGMA user_version').get()!['user_version'] !== dataVersion();

/** Adds a word to the file's name: `data.sqlite` becomes `data-<word>.sqlite`. */
function beside(path: string, word: string): string {
  const extension = extname(path);
  return `${path.slice(0, path.length - extension.length)}-${word}${extension}`;
}

/** Returns a file name with today's date, and with a number if that name is taken. */
function nameToKeep(path: string): string {
  const day = DateTime.local().toISODate();
  let kept = beside(path, day);
  for (let count = 2; existsSync(kept); count += 1) kept = beside(path, `${day}-${count}`);
  return kept;
}

const tablesOf = (db: DatabaseSync) =>
  new Map(
    db
      .prepare(
        `SELECT name, wr FROM pragma_table_list
         WHERE schema = 'main' AND type = 'table' AND name NOT GLOB 'sqlite_*'`,
      )
      .all()
      .map(({ name, wr }) => [name as string, { hasRowid: wr === 0 }]),
  );

const columnsOf = (db: DatabaseSync, table: string) =>
  db
    .prepare('SELECT name FROM pragma_table_info(?)')
    .all(table)
    .map(({ name }) => name as string);

/**
 * Copies the rows of the former database into the new tables. Returns the former tables and columns
 * that no longer exist.
 */
function copyRows(former: DatabaseSync, db: DatabaseSync, names: Record<string, string>) {
  const formerTables = tablesOf(former);
  const leftOver = new Set(formerTables.keys());
  for (const [table, { hasRowid }] of tablesOf(db)) {
    const called = [table];
    while (names[called.at(-1)!]) called.push(names[called.at(-1)!]!);
    const formerTable = called.find((name) => formerTables.has(name));
    if (!formerTable) continue;
    leftOver.delete(formerTable);

    const left = new Set(columnsOf(former, formerTable));
    const sourceOf = (column: string): string | undefined => {
      if (left.has(column)) return `"${column}"`;
      const source = called.map((name) => names[`${name}.${column}`]).find(Boolean);
      return source && /^[a-z]\w*$/.test(source) ? sourceOf(source) : source;
    };
    const sources = new Map(
      columnsOf(db, table).flatMap((column) => {
        const source = sourceOf(column);
        return source ? [[`"${column}"`, source]] : [];
      }),
    );
    for (const [word] of [...sources.values()].join().matchAll(/\w+/g)) left.delete(word);
    for (const column of left) leftOver.add(`${formerTable}.${column}`);

    // `createTables` has already filled some tables, such as the standard categories. Rows of the
    // former version must not replace these rows. In all other tables, rows keep their `rowid`,
    // because many queries sort by it.
    const isShared = db.prepare(`SELECT 1 FROM "${table}"`).get() !== undefined;
    if (!isShared && hasRowid && formerTables.get(formerTable)!.hasRowid)
      sources.set('rowid', 'rowid');
    const insert = db.prepare(
      `INSERT INTO "${table}" (${[...sources.keys()].join()})
       VALUES (${[...sources].map(() => '?').join()}) ${isShared ? 'ON CONFLICT DO NOTHING' : ''}`,
    );
    const rows = former.prepare(`SELECT ${[...sources.values()].join()} FROM "${formerTable}"`);
    // Reads whole numbers as `BigInt`. Otherwise 1 would become 1.0 in a column of the type `ANY`.
    rows.setReadBigInts(true);
    rows.setReturnArrays(true);
    for (const row of rows.iterate()) insert.run(...(row as unknown as never[]));

    // Keeps the last used id of each table. The ids of deleted rows must not be used again, because
    // a phone may still have them.
    const last = former.prepare('SELECT seq FROM sqlite_sequence WHERE name = ?').get(formerTable);
    if (last) {
      db.prepare('DELETE FROM sqlite_sequence WHERE name = ?').run(table);
      db.prepare('INSERT INTO sqlite_sequence VALUES (?, ?)').run(table, last['seq']!);
    }
  }
  return [...leftOver];
}

function remakeTables(db: DatabaseSync, bring: () => string[]): string[] {
  return inTransaction(db, () => {
    for (const table of tablesOf(db).keys()) db.exec(`DROP TABLE "${table}"`);
    createTables(db);
    const homeless = bring();
    registerSampleUsers(db, DateTime.local().toISODate());
    const orphan = db.prepare('PRAGMA foreign_key_check').get();
    if (orphan)
      throw new Error(`${String(orphan['table'])} names ${String(orphan['parent'])} that are gone`);
    return homeless;
  });
}

/** Whether a removed table has rows, or a removed column has values other than its default. */
function hasContent(former: DatabaseSync, place: string): boolean {
  const [table = '', column = ''] = place.split('.');
  const found = former
    .prepare('SELECT dflt_value AS "default" FROM pragma_table_info(?) WHERE name = ?')
    .get(table, column);
  const isFilled = found ? `"${column}" IS NOT ${String(found['default'])}` : '1';
  return former.prepare(`SELECT 1 FROM "${table}" WHERE ${isFilled}`).get() !== undefined;
}

/**
 * Converts the data file to this version in one transaction, because another process of the service
 * may use the file at the same time.
 */
function carryOver(path: string, names: Record<string, string>): string[] {
  using db = new DatabaseSync(path, {
    timeout: PATIENCE_MS,
    // Foreign keys would prevent the update from dropping tables and creating them again.
    enableForeignKeyConstraints: false,
  });
  db.exec('PRAGMA secure_delete = ON');
  // Removes deleted text that former versions left in the file, so that the backup does not contain
  // it.
  if (isOutdated(db)) db.exec('VACUUM');
  return inTransaction(db, () => {
    if (!isOutdated(db)) return [];
    const image = db.serialize();
    // Turns off WAL mode in the header of the copy, because SQLite cannot open a database in that
    // mode from memory.
    image.fill(1, 18, 20);
    const draft = beside(path, 'draft');
    try {
      writeFileSync(draft, image, { flush: true, mode: 0o600 });
      try {
        using former = new DatabaseSync(':memory:');
        former.deserialize(image);
        removeSampleUsers(former);
        const homeless = remakeTables(db, () => copyRows(former, db, names));
        // The next update replaces a copy named `before-update`. So a copy with data that this
        // version cannot store gets a dated name instead.
        const isNeeded = homeless.some((place) => hasContent(former, place));
        const copy = isNeeded ? nameToKeep(path) : beside(path, 'before-update');
        renameSync(draft, copy);
        return [
          `Your data was updated to this version. Accounts that you signed up keep everything, and the sample users start fresh. The old data is kept${isNeeded ? '' : ' until the next such update'} in ${copy}`,
          ...(homeless.length > 0
            ? [
                `These tables and columns could not be carried over and are only in that copy: ${homeless.join(', ')}.`,
              ]
            : []),
        ];
      } catch (error) {
        if (!isAboutData(error)) throw error;
        remakeTables(db, () => []);
        const kept = nameToKeep(path);
        renameSync(draft, kept);
        return [cantCarryOver(error, kept)];
      }
    } finally {
      rmSync(draft, { force: true });
    }
  });
}

/**
 * Carries the data file over to this version, so that everyone who signed up keeps their data.
 * Returns sentences for the console that say what happened.
 */
export function updateData(path: string, names = FORMER_NAMES): string[] {
  const found = statSync(path, { throwIfNoEntry: false });
  if (!found) return [];
  // Fails immediately if the service is not allowed to change the file. Otherwise, SQLite would
  // open the file read-only, and every later change would fail.
  accessSync(path, constants.W_OK);
  try {
    return carryOver(path, names);
  } catch (error) {
    if (!UNREADABLE.includes((error as { errcode?: number }).errcode!)) throw error;
    const kept = nameToKeep(path);
    // Stops if another process of the service has already replaced the file.
    if (statSync(path, { throwIfNoEntry: false })?.ino !== found.ino) return [];
    for (const suffix of [...SIDE_FILES, ''])
      if (existsSync(path + suffix)) renameSync(path + suffix, kept + suffix);
    return [cantCarryOver(error, kept)];
  }
}
