import { DateTime } from 'luxon';

const asDay = (day: string) => DateTime.fromISO(day, { zone: 'utc' });

/**
 * Returns the number of days until a day, negative if it has passed. Counts calendar days instead
 * of hours, because a day may have 23 or 25 hours.
 */
export const daysUntil = (day: string, now: DateTime = DateTime.now()): number =>
  asDay(day).diff(asDay(now.toISODate()!), 'days').days;
