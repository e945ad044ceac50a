import { DateTime } from 'luxon';

/** The whole days of the month that come after this one. */
export const getDaysRemaining = (date: DateTime<true> = DateTime.now()): number =>
  date.daysInMonth - date.day;
