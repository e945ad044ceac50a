/*
 * Lists consecutive weeks for a streak display, from the earliest completed week, or the current
 * one if there is none, to four weeks ahead. Weeks between completed ones are included as not
 * completed.
 */
import { DateTime } from 'luxon';

export interface StreakWeek {
  /** The Monday of the week. */
  date: string;
  isCompleted: boolean;
  isCurrent: boolean;
}

const WEEKS_AHEAD = 4;

export function generateStreakWeeks(
  completedDates: readonly string[],
  now: DateTime = DateTime.local(),
): StreakWeek[] {
  const current = now.startOf('week');
  // ISO dates sort chronologically as text, and duplicates do no harm.
  const completed = completedDates
    .map((date) => DateTime.fromISO(date).startOf('week').toISODate()!)
    .sort();
  const last = current.plus({ weeks: WEEKS_AHEAD });
  const weeks: StreakWeek[] = [];
  for (
    let week = completed[0] ? DateTime.fromISO(completed[0]) : current;
    week <= last;
    week = week.plus({ weeks: 1 })
  ) {
    const date = week.toISODate()!;
    weeks.push({
      date,
      isCompleted: completed.includes(date),
      isCurrent: week.hasSame(current, 'day'),
    });
  }
  return weeks;
}
