import { DateTime } from 'luxon';

/** The whole days of the month that come after this one. Counted by the calendar, not in hours. */
export const getDaysRemaining = (date: DateTime = DateTime.now()): number =>
  date.endOf('month').day - date.day;
