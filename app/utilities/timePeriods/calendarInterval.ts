import { Interval, type DateTime } from 'luxon';

import type { IntervalType } from './TimePeriod';

/**
 * Returns the calendar period that contains the date, or the one that is `away` periods later. Uses
 * `startOf` for each limit, because a day may begin at one o'clock if the clocks change at
 * midnight.
 */
export function calendarInterval(type: IntervalType, date: DateTime, away = 0): Interval<true> {
  const start = date
    .startOf(type)
    .plus({ [type]: away })
    .startOf(type);
  const end = start.plus({ [type]: 1 }).startOf(type);
  return Interval.fromDateTimes(start, end) as Interval<true>;
}
