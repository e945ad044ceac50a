import { DateTime } from 'luxon';
import { createBoundAction } from '~/api/createBoundAction';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

const selectTimePeriod = createBoundAction<TimePeriod>('reports/SET_TIME_PERIOD');

/**
 * Stores the selected period. If it contains today, it is marked as running, and the app later
 * moves on to the next period.
 */
export function setTimePeriod(period: TimePeriod): void {
  const isRunning = !period.relativeName && period.interval.contains(DateTime.now());
  selectTimePeriod(isRunning ? { ...period, isRunning } : period);
}
