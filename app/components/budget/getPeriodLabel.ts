/*
 * Labels a time period by the date parts of its start.
 */
import { getTimeLabel } from '~/utilities/timePeriods/getTimeLabel';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export function getPeriodLabel({ name, interval: { start } }: TimePeriod): string {
  // Weeks use their own year, because a week around New Year can belong to a different year than
  // its first day.
  const { weekNumber, weekYear, month, year } = start;
  return getTimeLabel({
    type: name,
    dateParts: name === 'week' ? { weekNumber, weekYear } : { month, year },
  });
}
