import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';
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
  const startsWith = (away: number) =>
    +calendarInterval(timePeriodName, DateTime.now(), away).start === +timePeriodStart;
  if (startsWith(0)) return `this-${timePeriodName}`;
  return startsWith(-1) ? `last-${timePeriodName}` : 'custom';
}
