import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

/** Returns the period's dates for a query. The end is the first day after the period. */
export const getPeriodVariables = ({ interval }: Pick<TimePeriod, 'interval'>) => ({
  startOfCurrentTimePeriod: interval.start.toISODate(),
  endOfCurrentTimePeriod: interval.end.toISODate(),
});
