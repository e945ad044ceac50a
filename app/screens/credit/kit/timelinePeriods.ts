import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

export type Interval = 'year' | 'month';

/**
 * Numbers the years or months consecutively. For example, the year 2026 has the number 2026, and
 * January 2026 has the number 24312.
 */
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

/** Groups the entries by period, earliest first. Leaves out entries without a valid date. */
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

/**
 * Returns the rounded number of years or months since the oldest date, or null if no date is known.
 */
export function getSpan(
  dates: readonly (string | null | undefined)[],
  interval: Interval,
): number | null {
  const oldest = DateTime.min(
    ...dates.map((date) => DateTime.fromISO(date ?? '')).filter(({ isValid }) => isValid),
  );
  return oldest ? Math.round(Math.abs(DateTime.now().diff(oldest, interval).as(interval))) : null;
}

/**
 * Returns the periods of a timeline, from the oldest to the current one. Adds one period at the
 * start, because `span` is rounded and may not reach the oldest entry.
 */
export function getTimelinePeriods(span: number, interval: Interval): number[] {
  const current = toPeriod(DateTime.now(), interval);
  return Array.from({ length: span + 2 }, (_, index) => current - span - 1 + index);
}
