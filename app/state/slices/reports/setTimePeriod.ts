import { DateTime } from 'luxon';
import { createBoundAction } from '~/api/createBoundAction';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

const selectTimePeriod = createBoundAction<TimePeriod>('reports/SET_TIME_PERIOD');

/** Whoever looks at the running month wants to see the next one once that has begun. */
export function setTimePeriod(period: TimePeriod): void {
  const isRunning = !period.relativeName && period.interval.contains(DateTime.now());
  selectTimePeriod(isRunning ? { ...period, isRunning } : period);
}
