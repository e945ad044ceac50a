/*
 * Chooses a heading by comparing a day inside the period with the current day: first this unit,
 * then the one before, and otherwise a name with its date. The heading depends on when it is made:
 * March is "This Month" in March and "Last Month" in April.
 */
import { DateTime } from 'luxon';

import { formatEnglish } from '../dates/formatEnglish';
import { dateFromParts } from './dateFromParts';
import type { DateParts, IntervalType } from './TimePeriod';

const NAMES: Record<IntervalType, string> = {
  week: 'Week',
  month: 'Month',
  quarter: 'Quarter',
  year: 'Year',
};

const OTHERWISE: Record<IntervalType, (date: DateTime) => string> = {
  // The date may be any day of the week if the parts had no week number.
  week: (date) => `Week of ${formatEnglish(date.startOf('week'), 'M/d')}`,
  month: (date) => formatEnglish(date, 'MMMM yyyy'),
  quarter: (date) => `Q${date.quarter} ${date.year}`,
  year: (date) => String(date.year),
};

/** Returns the heading of a period relative to today, such as "This Month". */
export function getTimeLabel({
  type,
  dateParts,
}: {
  type: IntervalType;
  dateParts: DateParts;
}): string {
  if (!Object.hasOwn(NAMES, type)) return '';
  const date = dateFromParts(type, dateParts);
  const now = DateTime.now();
  if (date.hasSame(now, type)) return `This ${NAMES[type]}`;
  // On March 31, one month less is February 28 or 29, which is still in the previous month.
  if (date.hasSame(now.minus({ [type]: 1 }), type)) return `Last ${NAMES[type]}`;
  return OTHERWISE[type](date);
}
