import { Interval, type DateTime } from 'luxon';

import type { IntervalType } from './TimePeriod';

/**
 * The calendar period that holds a date, or one so many periods away. Where clocks change at
 * midnight a day may begin at one o'clock, which arithmetic alone would carry into other periods.
 */
export function calendarInterval(type: IntervalType, date: DateTime, away = 0): Interval<true> {
  const start = date
    .startOf(type)
    .plus({ [type]: away })
    .startOf(type);
  const end = start.plus({ [type]: 1 }).startOf(type);
  return Interval.fromDateTimes(start, end) as Interval<true>;
}
