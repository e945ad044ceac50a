import { DateTime } from 'luxon';
import { createBoundAction } from '~/api/createBoundAction';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

const selectTimePeriod = createBoundAction<TimePeriod>('reports/SET_TIME_PERIOD');

/**
 * Stores the selected period. If it is the current one, such as this month, the selection moves on
 * when the next one begins.
 */
export function setTimePeriod(period: TimePeriod): void {
  const isRunning = !period.relativeName && period.interval.contains(DateTime.now());
  selectTimePeriod(isRunning ? { ...period, isRunning } : period);
}
