import type { DateTime } from 'luxon';
import type { ChartInterval } from './ChartDataPoint';

const DAY_MS = 86_400_000;

/**
 * Days are counted from January 1, 1970, a Thursday. Adding this number makes the weeks begin on
 * Monday.
 */
const DAYS_SINCE_MONDAY = 3;

interface Options {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  interval: ChartInterval;
  startDate: DateTime;
}

/**
 * Returns how many days or weeks `date` is after `startDate`. Counts calendar days instead of
 * hours, because a day has 23 or 25 hours when the clocks change.
 */
export function intervalDiffFromStartDate({ date, interval, startDate }: Options): number {
  const day = Date.parse(date) / DAY_MS;
  const start = Date.UTC(startDate.year, startDate.month - 1, startDate.day) / DAY_MS;
  if (interval === 'day') return day - start;
  const week = (number: number) => Math.floor((number + DAYS_SINCE_MONDAY) / 7);
  return week(day) - week(start);
}
