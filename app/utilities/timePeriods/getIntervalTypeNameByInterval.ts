/*
 * Infers the type of an interval from its limits alone, with `week` for whatever is not a whole
 * month, quarter or year.
 */
import type { Interval } from 'luxon';

import type { IntervalType } from './TimePeriod';

const TYPES_BY_MONTHS: Record<number, IntervalType> = { 1: 'month', 3: 'quarter', 12: 'year' };

export function getIntervalTypeNameByInterval({ start, end }: Interval<true>): IntervalType {
  if (start.day !== 1 || end.day !== 1) return 'week';
  // From 2025-11-01 to 2026-02-01, this is 12 + 2 - 11 = 3 months, so a quarter.
  const months = (end.year - start.year) * 12 + end.month - start.month;
  return TYPES_BY_MONTHS[months] ?? 'week';
}
