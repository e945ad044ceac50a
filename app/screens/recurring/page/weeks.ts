import type { DateTime } from 'luxon';

export const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** Returns the day of the week, from 1 for Sunday to 7 for Saturday. */
export const weekdaySunFirstDay = (day: DateTime): number => (day.weekday % 7) + 1;

/** Returns the days of `count` weeks, starting with the Sunday on or before `from`. */
export function getWeeks(from: DateTime, count: number): DateTime[][] {
  // Uses noon, because not every day has a midnight. In Chile, for example, the clocks skip it once
  // a year.
  const sunday = from.set({ hour: 12 }).minus({ days: weekdaySunFirstDay(from) - 1 });
  return Array.from({ length: count }, (_, week) =>
    WEEKDAYS.map((_name, day) => sunday.plus({ days: week * WEEKDAYS.length + day })),
  );
}
