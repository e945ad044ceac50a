import type { FilterDates } from '~/components/transactions/filters/TransactionListFilters';
import { FILTER_TYPE_LABELS, type DateFilter } from '~/utilities/timePeriods/dateFilters';

/**
 * Converts `2024-03-31` to `03/31/2024`. Does not parse the date, because a time zone could change
 * the day.
 */
export function formatDate(date: string): string {
  const [year, month, day] = date.split('-');
  return `${month}/${day}/${year}`;
}

/** Describes a date filter, for example "Last month". */
export function getDatesDescriptor(
  datesFilter: DateFilter | undefined,
  { from, to }: FilterDates,
): string {
  if (datesFilter === 'custom' && from && to) return `${formatDate(from)}-${formatDate(to)}`;
  return FILTER_TYPE_LABELS[datesFilter ?? 'all-dates'];
}
