import { DateTime } from 'luxon';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

/** Returns the label of a history chart for the selected period. */
export function getLabelFromTimePeriod({ interval }: Pick<TimePeriod, 'interval'>): string {
  const now = DateTime.now();
  if (interval.contains(now)) return 'This Month';
  return interval.contains(now.minus({ months: 1 }))
    ? 'Last Month'
    : interval.start.toFormat('MMMM yyyy');
}
