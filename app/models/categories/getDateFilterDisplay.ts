import { DateTime } from 'luxon';
import { type DateFilter, FILTER_TYPE_LABELS } from '~/utilities/timePeriods/dateFilters';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getDisplayInterval } from './getDisplayInterval';

interface Options {
  dates: { from: string | null; to: string | null };
  datesFilter?: DateFilter | undefined;
  defaultTimePeriod: TimePeriod;
  isPastInterval: boolean;
}

function writeDay(day: string): string {
  const date = DateTime.fromISO(day);
  return date.toFormat(date.year < DateTime.now().year ? 'LLL d, yyyy' : 'LLL d');
}

export function getDateFilterDisplay({
  dates: { from, to },
  datesFilter,
  defaultTimePeriod,
  isPastInterval,
}: Options): string {
  // Dates without a name are those that the screen was opened with; the shared period may be another.
  if ((datesFilter ?? 'custom') === 'custom' && from && to)
    return `${writeDay(from)} - ${writeDay(to)}`;
  if (datesFilter) return FILTER_TYPE_LABELS[datesFilter];
  return getDisplayInterval({ timePeriod: defaultTimePeriod, isPastInterval });
}
