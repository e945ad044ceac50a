import type { FilterDates } from '~/components/transactions/filters/TransactionListFilters';
import { FILTER_TYPE_LABELS, type DateFilter } from '~/utilities/timePeriods/dateFilters';

/** From year-month-day to month/day/year. Not parsed: no time zone may move the day. */
export function formatDate(date: string): string {
  const [year, month, day] = date.split('-');
  return `${month}/${day}/${year}`;
}

/** A filter's range of days in words. */
export function getDatesDescriptor(
  datesFilter: DateFilter | undefined,
  { from, to }: FilterDates,
): string {
  if (datesFilter === 'custom' && from && to) return `${formatDate(from)}-${formatDate(to)}`;
  return FILTER_TYPE_LABELS[datesFilter ?? 'all-dates'];
}
