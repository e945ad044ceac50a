/*
 * Builds the calendar period just before the one that the parts identify. The result has no
 * `previous` of its own, so the chain ends after one step.
 */
import { DateTime } from 'luxon';

import { formatEnglish } from '../dates/formatEnglish';
import { calendarInterval } from './calendarInterval';
import { dateFromParts } from './dateFromParts';
import type { DateParts, IntervalType, TimePeriod } from './TimePeriod';

const LABELS: Record<IntervalType, (start: DateTime, named: DateTime) => string> = {
  week: (start) => start.toISODate()!,
  // `start` begins the earlier month, while `named` lies in the month it is compared with. In
  // March 2026, the parts for March give "last month", but those for February give "January".
  month: (start, named) =>
    named.hasSame(DateTime.now(), 'month') ? 'last month' : formatEnglish(start, 'MMMM'),
  quarter: (start) => `Q${start.quarter} ${start.year}`,
  year: (start) => String(start.year),
};

export function getPreviousPeriod({
  type,
  dateParts,
}: {
  type: IntervalType;
  dateParts: DateParts;
}): TimePeriod | undefined {
  // Calling a missing entry of `LABELS` would throw.
  if (!Object.hasOwn(LABELS, type)) return undefined;
  const named = dateFromParts(type, dateParts);
  const interval = calendarInterval(type, named, -1);
  const label = LABELS[type](interval.start, named);
  return { key: label, label, name: type, interval };
}
