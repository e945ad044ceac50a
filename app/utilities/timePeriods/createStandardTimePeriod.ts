/*
 * Builds a calendar week, month, quarter or year from date parts, for which a whole `DateTime`
 * also serves. The interval, the default label and the previous period all come from the same
 * parts, so they describe the same dates.
 */
import { calendarInterval } from './calendarInterval';
import { dateFromParts } from './dateFromParts';
import { getPreviousPeriod } from './getPreviousPeriod';
import { getTimeLabel } from './getTimeLabel';
import {
  StandardTimePeriodName,
  type DateParts,
  type IntervalType,
  type TimePeriod,
} from './TimePeriod';

export const STANDARD_KEYS: Record<IntervalType, string> = {
  week: StandardTimePeriodName.weekly,
  month: StandardTimePeriodName.monthly,
  quarter: StandardTimePeriodName.quarterly,
  year: StandardTimePeriodName.yearly,
};

/** Creates the calendar period of this type that contains the given date. */
export function createStandardTimePeriod({
  type,
  dateParts,
  label,
}: {
  type: IntervalType;
  dateParts: DateParts;
  label?: string;
}): TimePeriod {
  // A given label is also the key, which keeps the months of a list apart. Without a label, all
  // periods of one type share a key.
  return {
    key: label ?? STANDARD_KEYS[type],
    label: label ?? getTimeLabel({ type, dateParts }),
    name: type,
    interval: calendarInterval(type, dateFromParts(type, dateParts)),
    previous: getPreviousPeriod({ type, dateParts }),
  };
}
