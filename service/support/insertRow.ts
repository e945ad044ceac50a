import type { DatabaseSync, SQLInputValue } from 'node:sqlite';

/**
 * Inserts a row, and returns its `rowid`. The names of the table and columns must never come from a
 * request, because they become part of the SQL.
 */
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
