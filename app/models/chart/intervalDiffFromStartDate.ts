import type { DateTime } from 'luxon';
import type { ChartInterval } from './ChartDataPoint';

const DAY_MS = 86_400_000;

/** 1 January 1970 was a Thursday; weeks begin on Monday. */
const DAYS_SINCE_MONDAY = 3;

interface Options {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  interval: ChartInterval;
  startDate: DateTime;
}

/**
 * How many days or weeks a day lies after the one that `startDate` falls on. Days of the calendar
 * are counted, not hours: a day on which the clocks change is a day like any other.
 */
export function intervalDiffFromStartDate({ date, interval, startDate }: Options): number {
  const day = Date.parse(date) / DAY_MS;
  const start = Date.UTC(startDate.year, startDate.month - 1, startDate.day) / DAY_MS;
  if (interval === 'day') return day - start;
  const week = (number: number) => Math.floor((number + DAYS_SINCE_MONDAY) / 7);
  return week(day) - week(start);
}
