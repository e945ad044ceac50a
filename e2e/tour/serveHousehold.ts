// Runs the service in a process of its own, for a test runner that cannot load it. Sends the
// service's address to the test runner at the start, and after each restart with fresh data.
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';
import '../../service/testEvening.ts';
import { startHousehold } from '../support/startHousehold.ts';

let household = await startHousehold();
process.send!(household.url);

type Row = Record<string, unknown>;

let known = new Map<string, Row>();
let former = known;

/** Returns the names of the columns in the primary key, by table. */
function readKeys(db: DatabaseSync): Map<string, string[]> {
  const keys = db.prepare(
    `SELECT tables.name AS "table", json_group_array(columns.name) FILTER (WHERE pk > 0) AS key
       FROM pragma_table_list AS tables, pragma_table_info(tables.name) AS columns
      WHERE tables.type = 'table' AND tables.schema = 'main' GROUP BY tables.name`,
  );
  const entries = keys.all() as { table: string; key: string }[];
  return new Map(entries.map(({ table, key }) => [table, JSON.parse(key) as string[]]));
}

/**
 * Returns the columns that have changed since the last call, such as `tags.name`. Added or deleted
 * rows appear as `more tags` or `less tags`.
 */
function findChanges(): string[] {
  const db = new DatabaseSync(household.databasePath, { readOnly: true });
  const rows = new Map<string, Row>();
  for (const [table, key] of readKeys(db)) {
    for (const row of db.prepare(`SELECT * FROM "${table}"`).all()) {
      rows.set(`${table} ${key.map((column) => row[column]).join()}`, row);
    }
  }
  db.close();
  const changes = new Set<string>();
  for (const id of new Set([...known.keys(), ...rows.keys()])) {
    const [table, before, after] = [id.split(' ')[0], known.get(id), rows.get(id)];
    if (!before || !after) changes.add(`${before ? 'less' : 'more'} ${table}`);
    else {
      for (const column of Object.keys(after)) {
        if (before[column] !== after[column]) changes.add(`${table}.${column}`);
      }
    }
  }
  former = known;
  known = rows;
  return [...changes].sort();
}

/**
 * Reverts the changes that `findChanges` found last, as if another phone had saved the old values.
 * The next call makes the changes again.
 */
function turnChanges(): void {
  const db = new DatabaseSync(household.databasePath);
  const keys = readKeys(db);
  for (const [id, before] of former) {
    const after = known.get(id);
    const columns = Object.keys(before).filter((name) => after && after[name] !== before[name]);
    if (columns.length === 0) continue;
    const table = id.split(' ')[0]!;
    const toText = (names: string[], joint: string) =>
      names.map((name) => `"${name}" = ?`).join(joint);
    const key = keys.get(table)!;
    db.prepare(`UPDATE "${table}" SET ${toText(columns, ', ')} WHERE ${toText(key, ' AND ')}`).run(
      ...([...columns, ...key].map((name) => before[name]) as SQLInputValue[]),
    );
  }
  db.close();
  [former, known] = [known, former];
}

process.on('message', async (message) => {
  if (message === 'findChanges') return process.send!(findChanges());
  if (message === 'turnChanges') {
    turnChanges();
    return process.send!(household.url);
  }
  await household.close();
  household = await startHousehold(household.url);
  process.send!(household.url);
});

process.on('disconnect', () => void household.close());
