import { DateTime } from 'luxon';

import type { IntervalType, TimePeriod } from './TimePeriod';

/**
 * Returns the exclusive end (`yyyy-MM-dd`) of the period to compare with. The current month is
 * compared with last month up to the same day.
 */
export function generateEndOfPreviousTimePeriod(period: TimePeriod, type: IntervalType): string {
  const { end } = (period.previous ?? period).interval;
  const now = DateTime.now();
  const isLastMonth = type === 'month' && end.hasSame(now, 'month');
  return (isLastMonth ? now.minus({ months: 1 }).plus({ days: 1 }) : end).toISODate()!;
}
