import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { refuse } from './support/change.ts';

/** Money is whole cents, and small enough that sums of it stay exact. */
export function requireCents(
  field: string,
  value: unknown,
  { min = -99_999_999_999, max = 99_999_999_999 }: { min?: number; max?: number } = {},
): number {
  if (typeof value !== 'number' || !Number.isSafeInteger(value)) {
    refuse(field, 'Amount must be in whole cents');
  }
  // Without its sign, this one no longer fits into the schema's `Int`.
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

/** A calendar day that exists, as `YYYY-MM-DD`. */
export function requireDay(field: string, value: unknown): string {
  const isDay =
    typeof value === 'string' &&
    /^\d{4}-\d{2}-\d{2}$/.test(value) &&
    DateTime.fromISO(value, { zone: 'utc' }).isValid;
  return isDay ? value : refuse(field, 'Date is invalid');
}

/**
 * The row of `table` with this id, if it belongs to the user. Someone else's row is answered like
 * one that doesn't exist, so that ids can't be probed.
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
