import { DateTime } from 'luxon';

/**
 * Returns whether the day is at most seven days away. Past days count, too. Compares text, so that
 * no time zone can shift the days.
 */
export const isWithinSevenDays = (date: string | null | undefined): boolean =>
  Boolean(date) && date! <= DateTime.now().plus({ days: 7 }).toISODate();
