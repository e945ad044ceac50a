import { DateTime } from 'luxon';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';

interface Period {
  timePeriodStart: DateTime;
  timePeriodName: string;
}

/** The name under which a shared time period stands among the date filters. */
export function getDatesFilterForTimePeriod({
  timePeriodStart,
  timePeriodName,
}: Period): DateFilter {
  if (timePeriodName !== 'month' && timePeriodName !== 'year') return 'custom';
  const current = DateTime.now().startOf(timePeriodName);
  const start = timePeriodStart.toMillis();
  if (start === current.toMillis()) return `this-${timePeriodName}`;
  const last = current.minus({ [timePeriodName]: 1 });
  return start === last.toMillis() ? `last-${timePeriodName}` : 'custom';
}
