import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

export type Interval = 'year' | 'month';

/** A year is its own number; a month is counted from January of the year 0. */
export const toPeriod = (
  { year, month }: { year: number; month: number },
  interval: Interval,
): number => (interval === 'year' ? year : year * 12 + month - 1);

export const startOfPeriod = (period: number, interval: Interval): DateTime =>
  interval === 'year'
    ? DateTime.local(period)
    : DateTime.local(Math.floor(period / 12), (period % 12) + 1);

export const formatPeriod = (period: number, interval: Interval): string =>
  formatEnglish(startOfPeriod(period, interval), interval === 'year' ? 'yyyy' : 'MMMM yyyy');

/** The entries of each period that has any, earliest period first. Undated ones fall in none. */
export function groupByPeriod<Entry>(
  entries: readonly Entry[],
  getDate: (entry: Entry) => string | null | undefined,
  interval: Interval,
): Map<number, Entry[]> {
  const groups = new Map<number, Entry[]>();
  for (const entry of entries) {
    const date = DateTime.fromISO(getDate(entry) ?? '');
    if (!date.isValid) continue;
    const period = toPeriod(date, interval);
    groups.set(period, [...(groups.get(period) ?? []), entry]);
  }
  return new Map([...groups].sort(([a], [b]) => a - b));
}

/** Rounded years or months from the oldest of the dates to now; null where none is known. */
export function getSpan(
  dates: readonly (string | null | undefined)[],
  interval: Interval,
): number | null {
  const oldest = DateTime.min(
    ...dates.map((date) => DateTime.fromISO(date ?? '')).filter(({ isValid }) => isValid),
  );
  return oldest ? Math.round(Math.abs(DateTime.now().diff(oldest, interval).as(interval))) : null;
}

/** One period more than the span, up to the present one, oldest first. */
export function getTimelinePeriods(span: number, interval: Interval): number[] {
  const current = toPeriod(DateTime.now(), interval);
  return Array.from({ length: span + 2 }, (_, index) => current - span - 1 + index);
}
