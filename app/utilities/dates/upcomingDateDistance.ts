import { DateTime } from 'luxon';

const NEAR_DAYS: Record<number, string> = { [-1]: 'yesterday', 0: 'today', 1: 'tomorrow' };

/** Where clocks change at midnight, a day begins at one o'clock or is shorter than others. */
const withoutClocks = (day: DateTime): DateTime =>
  day.setZone('utc', { keepLocalTime: true }).startOf('day');

/** How far a day is from today, in days or in the largest unit that fits. */
export function upcomingDateDistance(date: string, unit?: 'day'): string {
  const base = withoutClocks(DateTime.now());
  const day = withoutClocks(DateTime.fromISO(date));
  return (
    NEAR_DAYS[day.diff(base, 'days').days] ??
    day.toRelative({ base, locale: 'en-US', unit: unit && 'days' }) ??
    ''
  );
}
