import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';

interface Period {
  timePeriodStart: DateTime;
  timePeriodName: string;
}

/**
 * Returns the date filter for a time period, such as `last-month`. Returns `custom` for a period
 * without a filter of its own.
 */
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
