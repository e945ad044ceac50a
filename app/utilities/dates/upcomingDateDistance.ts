import { DateTime } from 'luxon';

const NEAR_DAYS: Record<number, string> = { [-1]: 'yesterday', 0: 'today', 1: 'tomorrow' };

/**
 * Returns the start of the same day in UTC. In the local time zone, a day may begin at one o'clock
 * or be shorter than others, if the clocks change at midnight.
 */
const toUtcDay = (day: DateTime): DateTime =>
  day.setZone('utc', { keepLocalTime: true }).startOf('day');

/** Describes how far a day is from today, in days or in the largest unit that fits. */
export function upcomingDateDistance(date: string, unit?: 'day'): string {
  const base = toUtcDay(DateTime.now());
  const day = toUtcDay(DateTime.fromISO(date));
  return (
    NEAR_DAYS[day.diff(base, 'days').days] ??
    day.toRelative({ base, locale: 'en-US', unit: unit && 'days' }) ??
    ''
  );
}
