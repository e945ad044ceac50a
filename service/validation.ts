import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { refuse } from './support/change.ts';

/**
 * Checks that an amount is in whole cents. The default limits are low enough to add up many amounts
 * exactly.
 */
export function requireCents(
  field: string,
  value: unknown,
  { min = -99_999_999_999, max = 99_999_999_999 }: { min?: number; max?: number } = {},
): number {
  if (typeof value !== 'number' || !Number.isSafeInteger(value)) {
    refuse(field, 'Amount must be in whole cents');
  }
  // Refuses -2³¹, because some fields return amounts without their sign, and 2³¹ does not fit into
  // GraphQL's `Int`.
  if (value < min || value === -(2 ** 31)) refuse(field, 'Amount is too small');
  if (value > max) refuse(field, 'Amount is too large');
  return value;
}

export function requireText(
  field: string,
  value: unknown,
  { min = 1, max = 255 }: { min?: number; max?: number } = {},
): string {
  const text = typeof value === 'string' ? value.trim() : '';
  if (text.length < min) {
    refuse(field, min === 1 ? 'Must not be empty' : `Must have at least ${min} characters`);
  }
  if (text.length > max) refuse(field, `Must have at most ${max} characters`);
  return text;
}

/** Checks that a text is an existing calendar day, as `YYYY-MM-DD`. */
export function requireDay(field: string, value: unknown): string {
  const isDay =
    typeof value === 'string' &&
    /^\d{4}-\d{2}-\d{2}$/.test(value) &&
    DateTime.fromISO(value, { zone: 'utc' }).isValid;
  return isDay ? value : refuse(field, 'Date is invalid');
}

/**
 * Returns the row of `table` with this id if it belongs to the user. Another user's row causes the
 * same error as a missing one, so nobody can find out which ids exist.
 */
export function requireOwned(
  db: DatabaseSync,
  {
    table,
    id,
    userId,
    field = 'id',
  }: { table: string; id: unknown; userId: string; field?: string },
): Record<string, unknown> {
  if (!/^[a-z_]+$/.test(table)) throw new Error('Not a table name');
  const row =
    typeof id === 'string' || typeof id === 'number'
      ? db.prepare(`SELECT * FROM ${table} WHERE id = ? AND user_id = ?`).get(id, userId)
      : undefined;
  return row ?? refuse(field, 'Not found');
}
