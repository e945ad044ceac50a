/*
 * Turns loose date parts into one day, from which the other functions derive intervals and labels.
 */
import { DateTime } from 'luxon';

import type { DateParts, IntervalType } from './TimePeriod';

/** Returns a local day inside the period that the parts identify. */
export function dateFromParts(type: IntervalType, parts: DateParts): DateTime {
  const { weekNumber, weekYear, year, month, quarter, day } = parts;
  // A week number belongs to `weekYear`, not `year`: week 1 of 2025 begins on 2024-12-30.
  if (type === 'week' && weekNumber !== undefined) {
    return DateTime.fromObject({ weekYear, weekNumber, weekday: 1 });
  }
  // Quarter 2 gives 2 * 3 - 2 = 4, which is April. A given month takes precedence.
  const firstMonth = quarter === undefined ? 1 : quarter * 3 - 2;
  return DateTime.fromObject({
    year,
    month: month ?? firstMonth,
    day: type === 'week' ? (day ?? 1) : 1,
  });
}
