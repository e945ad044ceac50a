import { DateTime } from 'luxon';

const NEAR_DAYS: Record<number, string> = { [-1]: 'yesterday', 0: 'today', 1: 'tomorrow' };

/** How far a day is from today, in days or in the largest unit that fits. */
export function upcomingDateDistance(date: string, unit?: 'day'): string {
  const base = DateTime.now().startOf('day');
  const day = DateTime.fromISO(date).startOf('day');
  return (
    NEAR_DAYS[day.diff(base, 'days').days] ??
    day.toRelative({ base, locale: 'en-US', unit: unit && 'days' }) ??
    ''
  );
}
