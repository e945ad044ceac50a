import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

/** The end is the first day after the period. */
export const getPeriodVariables = ({ interval }: Pick<TimePeriod, 'interval'>) => ({
  startOfCurrentTimePeriod: interval.start.toISODate(),
  endOfCurrentTimePeriod: interval.end.toISODate(),
});
