import type { DatabaseSync } from 'node:sqlite';

/**
 * Returns an SQL condition for rows that belong to the watched user. Follows up to `depth` foreign
 * keys to find a row's owner.
 */
function ownership(db: DatabaseSync, table: string, row: string, depth: number): string {
  const user = '(SELECT id FROM watched_user)';
  if (table === 'users') return `${row}.id = ${user}`;
  const parts = db.prepare(`SELECT 1 FROM pragma_table_info(?) WHERE name = 'user_id'`).get(table)
    ? [`${row}.user_id = ${user}`]
    : [];
  const keys = db.prepare('SELECT * FROM pragma_foreign_key_list(?)').all(table);
  for (const key of depth > 0 ? (keys as Record<string, string>[]) : []) {
    const parent = `parent_${depth}`;
    parts.push(
      `EXISTS (SELECT 1 FROM ${key['table']} AS ${parent}
         WHERE ${parent}.${key['to'] ?? 'id'} = ${row}."${key['from']}"
           AND (${ownership(db, key['table']!, parent, depth - 1)}))`,
    );
  }
  return parts.join(' OR ') || '0';
}

/**
 * Returns a function that runs any code, and lists the tables in which that code changes a user's
 * data. Afterwards, the changes are undone.
 */
export function watchRows(db: DatabaseSync) {
  db.exec('CREATE TEMP TABLE watched_user (id TEXT); CREATE TEMP TABLE touched (name TEXT)');
  const tables = db
    .prepare(`SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'`)
    .all() as { name: string }[];
  for (const { name } of tables) {
    for (const [event, row] of [
      ['AFTER INSERT', 'NEW'],
      ['AFTER UPDATE', 'NEW'],
      ['BEFORE UPDATE', 'OLD'],
      ['BEFORE DELETE', 'OLD'],
    ] as const) {
      db.exec(
        `CREATE TEMP TRIGGER "${event} ${name}" ${event} ON ${name}
         WHEN ${ownership(db, name, row, 2)} BEGIN INSERT INTO touched VALUES ('${name}'); END`,
      );
    }
  }

  return async <Result>(userId: string, work: () => Promise<Result>) => {
    db.exec('BEGIN');
    try {
      db.prepare('INSERT INTO watched_user VALUES (?)').run(userId);
      const result = await work();
      const rows = db.prepare('SELECT DISTINCT name FROM touched').all();
      return { result, touched: rows.map((row) => row['name']) };
    } finally {
      db.exec('ROLLBACK');
    }
  };
}
