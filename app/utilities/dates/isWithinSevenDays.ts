import { DateTime } from 'luxon';

/**
 * Returns whether the day is in the past or at most seven days away. Compares text, so that no time
 * zone can shift the days.
 */
export const isWithinSevenDays = (date: string | null | undefined): boolean =>
  Boolean(date) && date! <= DateTime.now().plus({ days: 7 }).toISODate();
