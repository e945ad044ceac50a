import { DateTime } from 'luxon';
import { createBoundAction } from '~/api/createBoundAction';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

const selectTimePeriod = createBoundAction<TimePeriod>('reports/SET_TIME_PERIOD');

/**
 * Stores the selected period. If the current period is selected, such as this month, it is replaced
 * by the next one when it ends.
 */
export function setTimePeriod(period: TimePeriod): void {
  const isRunning = !period.relativeName && period.interval.contains(DateTime.now());
  selectTimePeriod(isRunning ? { ...period, isRunning } : period);
}
