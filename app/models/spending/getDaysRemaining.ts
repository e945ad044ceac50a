import { DateTime } from 'luxon';

/** Returns how many days of the month follow after `date`. Counts calendar days, not hours. */
export const getDaysRemaining = (date: DateTime = DateTime.now()): number =>
  date.endOf('month').day - date.day;
