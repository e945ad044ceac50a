/*
 * Writes the header of a section from its time period. The period's key selects the wording, and a
 * key that is not in `BY_KEY` gets a range of days. Names of months omit the year if the period
 * starts in the current one.
 */
import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

type Write = (first: DateTime, last: DateTime, isThisYear: boolean) => string;

const month: Write = (day, _last, isThisYear) =>
  formatEnglish(day, isThisYear ? 'MMMM' : 'MMMM yyyy');

const months: Write = (first, last, isThisYear) =>
  `${month(first, last, isThisYear)} - ${month(last, last, isThisYear)}`;

const year: Write = (first, _last, isThisYear) => (isThisYear ? 'This year' : String(first.year));

const days: Write = (first, last) =>
  `${formatEnglish(first, 'MMM dd')} - ${formatEnglish(last, 'MMM dd')}`;

const BY_KEY: Record<string, Write> = {
  Monthly: month,
  'This Month': month,
  'Last Month': month,
  Quarterly: months,
  'Last Quarter': months,
  Yearly: year,
  'This Year': year,
  'Last Year': year,
};

export function getSectionHeaderLabel({ timePeriod }: { timePeriod: TimePeriod }): string {
  const { start, end } = timePeriod.interval;
  const write = BY_KEY[timePeriod.key] ?? days;
  // The interval's end is exclusive, so the last day is one day earlier. Without this, a quarter
  // from January 1 to April 1 would be labeled as ending in April.
  return write(start, end.minus({ days: 1 }), start.year === DateTime.now().year);
}
