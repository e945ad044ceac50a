import type { DatabaseSync } from 'node:sqlite';

type Cells = Record<string, unknown>;

export interface ChangedRow {
  table: string;
  key: string;
  /** Null for a new row. */
  old: Cells | null;
  /** The default values of the columns. A new row is compared with these. */
  defaults: Cells;
  /** Null for a deleted row. */
  now: Cells | null;
}

const cellsOf = (row: string, columns: string[]) => {
  const cells = columns.map((column) => {
    const cell = `${row}."${column}"`;
    // Writes bytes as hexadecimal text, because JSON cannot contain them. Without `|| ''`, SQLite
    // could turn a text that contains JSON into an object.
    return `'${column}', CASE typeof(${cell}) WHEN 'blob' THEN hex(${cell})
      WHEN 'text' THEN ${cell} || '' ELSE ${cell} END`;
  });
  return `json_object(${cells.join()})`;
};

/**
 * Records all changes with triggers. Returns a function that reads the rows that have changed since
 * its last call.
 */
export function watchRows(db: DatabaseSync): () => ChangedRow[] {
  // Without `recursive_triggers`, the triggers would miss the rows that `INSERT OR REPLACE`
  // deletes.
  db.exec(`PRAGMA recursive_triggers = ON;
    CREATE TEMP TABLE changed_rows (sequence INTEGER PRIMARY KEY, name, key, old, now)`);
  const tables = db
    .prepare(`SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'`)
    .all();
  const defaultsOf = new Map<string, Cells>();
  for (const { name } of tables) {
    const columns = db.prepare('SELECT name, pk, dflt_value FROM pragma_table_info(?)').all(name!);
    const names = columns.map((column) => column['name'] as string);
    const defaults = columns.map(
      (column) => `${String(column['dflt_value'])} AS "${String(column['name'])}"`,
    );
    defaultsOf.set(String(name), db.prepare(`SELECT ${defaults.join()}`).get()!);
    const keys = names.filter((_, index) => columns[index]!['pk']);
    const keyOf = (row: string) =>
      (keys.length > 0 ? keys : ['rowid']).map((key) => `${row}.${key}`).join(` || ' ' || `);
    for (const [event, old, now] of [
      ['INSERT', null, 'NEW'],
      ['UPDATE', 'OLD', 'NEW'],
      ['DELETE', 'OLD', null],
    ] as const) {
      db.exec(
        `CREATE TEMP TRIGGER "${event} noted in ${String(name)}" AFTER ${event} ON ${String(name)} BEGIN
           INSERT INTO changed_rows (name, key, old, now) VALUES ('${String(name)}',
             ${keyOf(now ?? 'OLD')}, ${old ? cellsOf(old, names) : 'NULL'},
             ${now ? cellsOf(now, names) : 'NULL'}); END`,
      );
    }
  }

  const parse = (text: unknown) => (text ? (JSON.parse(text as string) as Cells) : null);
  return () => {
    const rows = new Map<string, ChangedRow>();
    for (const row of db.prepare('SELECT * FROM changed_rows ORDER BY sequence').all()) {
      const [table, key] = [String(row['name']), String(row['key'])];
      const before = rows.get(`${table} ${key}`);
      const old = before ? before.old : parse(row['old']);
      const now = parse(row['now']);
      rows.set(`${table} ${key}`, { table, key, old, defaults: defaultsOf.get(table)!, now });
    }
    db.exec('DELETE FROM changed_rows');
    return [...rows.values()].filter(({ old, now }) => JSON.stringify(old) !== JSON.stringify(now));
  };
}

/**
 * Returns the columns that have changed. For a new row, these are the columns that differ from the
 * defaults.
 */
export const writtenIn = ({ old, defaults, now }: ChangedRow): [column: string, value: unknown][] =>
  Object.entries(now ?? {}).filter(([column, value]) => value !== (old ?? defaults)[column]);

/** Returns the columns that an update has changed, as `table.column`. */
export const columnsOf = (row: ChangedRow): string[] =>
  row.old ? writtenIn(row).map(([column]) => `${row.table}.${column}`) : [];

/**
 * Finds columns that are set to the value that they already have. Without them, no snapshot would
 * show that the code has stopped setting such a column. The returned function lists the columns
 * found since its last call.
 */
export function watchUnchangedWrites(db: DatabaseSync): () => string[] {
  db.exec('CREATE TEMP TABLE kept_cells (name PRIMARY KEY)');
  const columns = db
    .prepare(
      `SELECT tables.name AS "table", columns.name AS "column"
       FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns
       WHERE tables.type = 'table' AND tables.name NOT LIKE 'sqlite_%'`,
    )
    .all() as { table: string; column: string }[];
  for (const { table, column } of columns) {
    // Deletes and inserts the row, because `INSERT OR IGNORE` can fail here. If an upsert fires
    // this trigger, SQLite reports any conflict as an error.
    db.exec(
      `CREATE TEMP TRIGGER "${table}.${column} kept" AFTER UPDATE OF "${column}" ON ${table}
       WHEN OLD."${column}" IS NEW."${column}" BEGIN
         DELETE FROM kept_cells WHERE name = '${table}.${column}';
         INSERT INTO kept_cells VALUES ('${table}.${column}'); END`,
    );
  }
  return () => {
    const rows = db.prepare('SELECT name FROM kept_cells ORDER BY name').all();
    db.exec('DELETE FROM kept_cells');
    return rows.map(({ name }) => name as string);
  };
}
