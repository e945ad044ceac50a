import type { DateTime } from 'luxon';

export interface DayBounds {
  /** ISO dates of the first and last day that the user may pick. If missing, there is no limit. */
  first?: string | undefined;
  last?: string | undefined;
}

const WEEKS = 6;
const DAYS_IN_WEEK = 7;

/**
 * Returns the ISO dates of a month, grouped into weeks that start on Sunday. Days of other months
 * are null. There are always six weeks, so that the calendar keeps its height.
 */
export function getMonthWeeks(month: DateTime): (string | null)[][] {
  const first = month.startOf('month');
  const offset = first.weekday % DAYS_IN_WEEK;
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (__, weekday) => {
      const day = week * DAYS_IN_WEEK + weekday - offset + 1;
      return day >= 1 && day <= first.daysInMonth! ? first.set({ day }).toISODate() : null;
    }),
  );
}

/** Compares ISO dates as strings, which sort correctly and do not depend on the time zone. */
export const isWithinBounds = (day: string, { first, last }: DayBounds): boolean =>
  (!first || day >= first) && (!last || day <= last);

interface BoundOptions {
  minDate?: string | undefined;
  maxDate?: string | undefined;
  allowFutureDates?: boolean | undefined;
  today: string;
}

const toDay = (date: string | undefined) => (date ? date.slice(0, 10) : undefined);

/**
 * Returns the range of days that the user may pick. Without a `maxDate`, the range ends today,
 * except in fields for future dates. Such fields set `allowFutureDates`, or a `minDate` of today or
 * later.
 */
export function getDayBounds({
  minDate,
  maxDate,
  allowFutureDates,
  today,
}: BoundOptions): DayBounds {
  const first = toDay(minDate);
  const isOpenEnded = allowFutureDates === true || (first !== undefined && first >= today);
  return { first, last: toDay(maxDate) ?? (isOpenEnded ? undefined : today) };
}
