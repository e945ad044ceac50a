import type { DateTime } from 'luxon';

export const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** Sunday is 1, Saturday 7. */
export const weekdaySunFirstDay = (day: DateTime): number => (day.weekday % 7) + 1;

/** So many weeks of days, from the Sunday on or before the given day. */
export function getWeeks(from: DateTime, count: number): DateTime[][] {
  // From noon: where clocks change at midnight, a day may have none.
  const sunday = from.set({ hour: 12 }).minus({ days: weekdaySunFirstDay(from) - 1 });
  return Array.from({ length: count }, (_, week) =>
    WEEKDAYS.map((_name, day) => sunday.plus({ days: week * WEEKDAYS.length + day })),
  );
}
