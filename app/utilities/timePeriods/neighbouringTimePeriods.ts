/*
 * Moves from an interval to the one before or after it, and tells whether such a move is possible.
 * The type is inferred from the limits, and the result is a standard period, even if the interval
 * came from a relative one.
 */
import { DateTime, type Interval } from 'luxon';

import { calendarInterval } from './calendarInterval';
import { createStandardTimePeriod } from './createStandardTimePeriod';
import { getIntervalTypeNameByInterval } from './getIntervalTypeNameByInterval';
import type { TimePeriod } from './TimePeriod';

/**
 * `edge` must lie inside the interval, because `away` counts from the calendar period that
 * contains it.
 */
function createNeighbour(interval: Interval<true>, edge: DateTime, away: number): TimePeriod {
  const type = getIntervalTypeNameByInterval(interval);
  return createStandardTimePeriod({ type, dateParts: calendarInterval(type, edge, away).start });
}

export const getPreviousTimePeriod = (interval: Interval<true>): TimePeriod =>
  createNeighbour(interval, interval.start, -1);

/**
 * `end` already belongs to the next period, so a day is taken off first. March 2026 ends at April
 * 1; from March 31, one month further is April, whereas April 1 would lead to May.
 */
export const getNextTimePeriod = (interval: Interval<true>): TimePeriod =>
  createNeighbour(interval, interval.end.minus({ days: 1 }), 1);

/** Returns whether there is data before the period that is shown. */
export const canGoPreviousTimePeriod = (
  { interval }: TimePeriod,
  startDate: DateTime | null | undefined,
): boolean => Boolean(startDate && startDate < interval.start);

/** Returns whether the next period has begun. */
export const canGoNextTimePeriod = ({ interval }: TimePeriod): boolean =>
  interval.end <= DateTime.now();
