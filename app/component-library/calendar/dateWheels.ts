import { DateTime } from 'luxon';

export interface DateRange {
  minimum: DateTime;
  maximum: DateTime;
}

// Limits a picker without a maximum date, because the year wheel needs a last year.
const YEARS_AHEAD = 100;

export const toDateRange = (minimum: Date, maximum: Date | undefined): DateRange => ({
  minimum: DateTime.fromJSDate(minimum).startOf('day'),
  maximum: (maximum
    ? DateTime.fromJSDate(maximum)
    : DateTime.now().plus({ years: YEARS_AHEAD })
  ).startOf('day'),
});

export function clampDate(date: DateTime, { minimum, maximum }: DateRange): DateTime {
  if (date > maximum) return maximum;
  return date < minimum ? minimum : date;
}

export type DateParts = Partial<Record<'year' | 'month' | 'day', number>>;

/**
 * Changes parts of a date and keeps it in the range. If the new month is too short for the day, its
 * last day is used.
 */
export function turnDate(
  date: DateTime,
  { day = date.day, ...parts }: DateParts,
  range: DateRange,
): DateTime {
  const month = date.set({ ...parts, day: 1 });
  return clampDate(month.set({ day: Math.min(day, month.daysInMonth!) }), range);
}

/**
 * Returns the first and last items of the month wheel and the day wheel. For example, the day wheel
 * ends at 28 in February 2026.
 */
export const getChoices = (date: DateTime, { minimum, maximum }: DateRange) => ({
  firstMonth: date.hasSame(minimum, 'year') ? minimum.month : 1,
  lastMonth: date.hasSame(maximum, 'year') ? maximum.month : 12,
  firstDay: date.hasSame(minimum, 'month') ? minimum.day : 1,
  lastDay: date.hasSame(maximum, 'month') ? maximum.day : date.daysInMonth!,
});
