/*
 * Queries the calendar items between two dates, sent as ISO dates without a time.
 */
import type { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import { RecurringCalendarMonitoredDocument } from './RecurringCalendarMonitored.generated';

export function useRecurringCalendar(range: { startDate: DateTime; endDate: DateTime }) {
  const startDate = range.startDate.toISODate()!;
  const [{ data }] = useQuery({
    query: RecurringCalendarMonitoredDocument,
    variables: { startDate, endDate: range.endDate.toISODate()! },
    isEssential: true,
  });
  // Counts as fetching only while there is no data at all.
  return { data, fetching: !data };
}
