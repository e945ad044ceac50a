import type { DatabaseSync, SQLInputValue } from 'node:sqlite';

/** The names come from this code, never from a request. Answers the new row's number. */
export function insertRow(
  db: DatabaseSync,
  table: string,
  columns: Record<string, SQLInputValue>,
): number {
  const names = Object.keys(columns);
  const { lastInsertRowid } = db
    .prepare(`INSERT INTO ${table} (${names.join()}) VALUES (${names.map(() => '?').join()})`)
    .run(...Object.values(columns));
  return Number(lastInsertRowid);
}
