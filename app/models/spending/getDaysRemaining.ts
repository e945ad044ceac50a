import { DateTime } from 'luxon';

/** Does not count `date` itself, so the result is 0 on the last day of the month. */
export const getDaysRemaining = (date: DateTime = DateTime.now()): number =>
  date.endOf('month').day - date.day;
