/*
 * Labels a monthly chart relative to today, and falls back to the month and year for other
 * periods.
 */
import { DateTime } from 'luxon';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export function getLabelFromTimePeriod({ interval }: Pick<TimePeriod, 'interval'>): string {
  const now = DateTime.now();
  if (interval.contains(now)) return 'This Month';
  return interval.contains(now.minus({ months: 1 }))
    ? 'Last Month'
    : interval.start.toFormat('MMMM yyyy');
}
