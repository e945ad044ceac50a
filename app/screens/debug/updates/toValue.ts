/*
 * Turns a value into display text, giving absent and empty values a visible form.
 */
import { DateTime } from 'luxon';

export function toValue(value: string | number | boolean | Date | null | undefined): string {
  if (value === undefined) return '(undefined)';
  if (value === null) return '(null)';
  if (typeof value === 'boolean') return value ? 'Yes' : 'No';
  if (!(value instanceof Date)) return value === '' ? '(empty)' : String(value);
  const time = DateTime.fromJSDate(value);
  // Compares calendar days, not elapsed hours, so a time from just before midnight shows its date
  // soon afterwards.
  const isToday = time.hasSame(DateTime.now(), 'day');
  return time.toLocaleString(
    isToday ? DateTime.TIME_WITH_SECONDS : DateTime.DATETIME_SHORT_WITH_SECONDS,
  );
}
