import { DateTime } from 'luxon';

const NEAR_DAYS: Record<number, string> = { [-1]: 'yesterday', 0: 'today', 1: 'tomorrow' };

/**
 * Returns the start of the same calendar day in UTC, where every day has 24 hours. A local day may
 * be shorter or begin at one o'clock when the clocks change.
 */
const toUtcDay = (day: DateTime): DateTime =>
  day.setZone('utc', { keepLocalTime: true }).startOf('day');

/**
 * Describes how far a day is from today, such as "in 2 months". If `unit` is "day", counts only in
 * days.
 */
export function upcomingDateDistance(date: string, unit?: 'day'): string {
  const base = toUtcDay(DateTime.now());
  const day = toUtcDay(DateTime.fromISO(date));
  return (
    NEAR_DAYS[day.diff(base, 'days').days] ??
    day.toRelative({ base, locale: 'en-US', unit: unit && 'days' }) ??
    ''
  );
}
