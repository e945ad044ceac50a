/*
 * Words the caption of a period, such as `This month` for the current one or `March 2024` for a
 * past one.
 */
import { type DateFilter, FILTER_TYPE_LABELS } from '~/utilities/timePeriods/dateFilters';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

interface Options {
  timePeriod: TimePeriod;
  isPastInterval: boolean;
  categoryScreenFilterSort?: { datesFilter?: DateFilter | undefined } | undefined;
}

/**
 * The inner quotes make the first Q literal text, while `q` is the number: `Q2 2024`.
 */
const PAST_FORMATS = { week: '', month: 'MMMM yyyy', quarter: "'Q'q yyyy", year: 'yyyy' };

/** The caption of a time period. */
export function getDisplayInterval({
  timePeriod: { name, interval },
  isPastInterval,
  categoryScreenFilterSort,
}: Options): string {
  const datesFilter = categoryScreenFilterSort?.datesFilter;
  // These two filters decide the caption whatever the interval is.
  if (datesFilter === 'this-month' || datesFilter === 'last-month')
    return FILTER_TYPE_LABELS[datesFilter];
  return isPastInterval ? interval.start.toFormat(PAST_FORMATS[name]) : `This ${name}`;
}
