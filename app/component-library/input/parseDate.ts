import { DateTime } from 'luxon';

const TYPED = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;

/**
 * Reads a date typed as month, day and year. The result is an invalid `DateTime` if there is no
 * such date.
 */
export function parseDate(text: string): DateTime {
  const [, month, day, year] = TYPED.exec(text) ?? [];
  if (year === undefined) return DateTime.invalid('unparsable');
  return DateTime.fromObject({ year: Number(year), month: Number(month), day: Number(day) });
}
