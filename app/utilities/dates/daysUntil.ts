import { DateTime } from 'luxon';

const asDay = (day: string) => DateTime.fromISO(day, { zone: 'utc' });

/** Below zero for a day that has passed. Days are counted, not hours: one may have 23 or 25. */
export const daysUntil = (day: string, now: DateTime = DateTime.now()): number =>
  asDay(day).diff(asDay(now.toISODate()!), 'days').days;
