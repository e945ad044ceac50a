import { DateTime } from 'luxon';

import type { IntervalType, TimePeriod } from './TimePeriod';

/**
 * Returns the first day after the comparison period. On March 15, for example, this month is
 * compared with February 1 to 15, so the result is `2026-02-16`.
 */
export function generateEndOfPreviousTimePeriod(period: TimePeriod, type: IntervalType): string {
  const { end } = (period.previous ?? period).interval;
  const now = DateTime.now();
  const isLastMonth = type === 'month' && end.hasSame(now, 'month');
  return (isLastMonth ? now.minus({ months: 1 }).plus({ days: 1 }) : end).toISODate()!;
}
