// A household in a process of its own, for a runner that can't load the service. It tells its
// address at the start, and again whenever a message has had it made afresh.
import { DatabaseSync } from 'node:sqlite';
import '../../service/testEvening.ts';
import { startHousehold } from '../support/startHousehold.ts';

let household = await startHousehold();
process.send!(household.url);

type Row = Record<string, unknown>;

let known = new Map<string, Row>();

/** Which columns of which tables are another since this was last asked. */
function findChanges(): string[] {
  const db = new DatabaseSync(household.databasePath, { readOnly: true });
  const rows = new Map<string, Row>();
  const keys = db.prepare(
    `SELECT tables.name AS "table", json_group_array(columns.name) FILTER (WHERE pk > 0) AS key
       FROM pragma_table_list AS tables, pragma_table_info(tables.name) AS columns
      WHERE tables.type = 'table' AND tables.schema = 'main' GROUP BY tables.name`,
  );
  for (const { table, key } of keys.all() as { table: string; key: string }[]) {
    for (const row of db.prepare(`SELECT * FROM "${table}"`).all()) {
      const id = (JSON.parse(key) as string[]).map((column) => row[column]);
      rows.set(`${table} ${id.join()}`, row);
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
  known = rows;
  return [...changes].sort();
}

process.on('message', async (message) => {
  if (message === 'findChanges') return process.send!(findChanges());
  await household.close();
  household = await startHousehold(household.url);
  process.send!(household.url);
});

process.on('disconnect', () => void household.close());
