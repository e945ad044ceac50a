import { DateTime } from 'luxon';
import { type DateFilter, FILTER_TYPE_LABELS } from '~/utilities/timePeriods/dateFilters';

interface Options {
  dates: { from: string | null; to: string | null };
  datesFilter?: DateFilter | undefined;
}

function writeDay(day: string): string {
  const date = DateTime.fromISO(day);
  return date.toFormat(date.year < DateTime.now().year ? 'LLL d, yyyy' : 'LLL d');
}

/** Returns the label of a list’s date filter, for example `Feb 1 - Feb 29` or `Last 7 days`. */
export function getDateFilterDisplay({ dates: { from, to }, datesFilter }: Options): string {
  const name = datesFilter ?? (from || to ? 'custom' : 'all-dates');
  return name === 'custom' && from && to
    ? `${writeDay(from)} - ${writeDay(to)}`
    : FILTER_TYPE_LABELS[name];
}
