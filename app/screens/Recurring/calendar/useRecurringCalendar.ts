/*
 * Loads the calendar's charges for a date range and reports whether the data at hand belongs to
 * that range.
 */
import type { DateTime } from 'luxon';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { RecurringCalendarMonitoredDocument } from './RecurringCalendarMonitored.generated';

export function useRecurringCalendar(range: { startDate: DateTime; endDate: DateTime }) {
  // Luxon gives null for an invalid date, so the range must be valid. The string is kept because
  // it is compared below with the start date of the answered operation.
  const startDate = range.startDate.toISODate()!;
  const [{ data, operation }] = useEnhancedQuery({
    query: RecurringCalendarMonitoredDocument,
    variables: { startDate, endDate: range.endDate.toISODate()! },
  });
  // The last month's answer stays until the next one's has come.
  return { data, fetching: !data || operation?.variables.startDate !== startDate };
}
