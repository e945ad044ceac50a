import type { DateTime } from 'luxon';

export interface DayBounds {
  /** First and last day that may be picked, as ISO dates. */
  first?: string | undefined;
  last?: string | undefined;
}

const WEEKS = 6;
const DAYS_IN_WEEK = 7;

/**
 * The days of a month in weeks from Sunday, as ISO dates; null where other months' days would be.
 * There are always six weeks, so that the sheet keeps its height from month to month.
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

/** Calendar dates written this way sort as texts, whatever the time zone. */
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
 * Without a word about the future the last day is today. Bounds that lie there are such a word:
 * a field for a due date gives the earliest one.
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
