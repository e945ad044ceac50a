import type { DatabaseSync } from 'node:sqlite';

/**
 * Tables and columns that may be empty in the test household, because users cannot fill them. Only
 * the sample data fills them, or a bank that is broken or being synced.
 */
const NOT_NEEDED = [
  'outage_refunds',
  'rent_inquiries',
  'payment_methods.account_id',
  'feed_events.master_account_id',
  'account_syncs',
];

const NAMES = /(^|_)(account|subscription|category|person|partner|target)_ids?$/;

/**
 * Finds columns that refer to an account, a bill, a category or a person, but are empty in all
 * rows. Returns them as `table.column`.
 */
export const findEmpty = (db: DatabaseSync): string[] =>
  db
    .prepare(
      `SELECT tables.name AS "table", columns.name AS "column"
       FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns
       WHERE tables.type = 'table'`,
    )
    .all()
    .map((row) => [String(row['table']), String(row['column'])] as const)
    .filter(([table, column]) => NAMES.test(column) && !/^(sso|master|velmor)/.test(table))
    .filter(
      ([table, column]) => ![table, `${table}.${column}`].some((name) => NOT_NEEDED.includes(name)),
    )
    .filter(
      ([table, column]) => !db.prepare(`SELECT 1 FROM ${table} WHERE ${column} NOT NULL`).get(),
    )
    .map((names) => names.join('.'));
