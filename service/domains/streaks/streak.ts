import { requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { addDays, toNumber, weekdayOf } from '../../support/days.ts';

const mondayOf = (day: string) => addDays(day, -((weekdayOf(toNumber(day)) + 6) % 7));

export function addStreakEntry(context: ServiceContext, day: string): void {
  context.db
    .prepare('INSERT OR IGNORE INTO streak_entries VALUES (?, ?)')
    .run(requirePerson(context), mondayOf(day));
}

export function streakOf(context: ServiceContext) {
  const weeks = context.db
    .prepare('SELECT monday FROM streak_entries WHERE user_id = ? ORDER BY monday')
    .all(requirePerson(context))
    .map((row) => row['monday'] as string);
  const runEnding = new Map<string, number>();
  for (const week of weeks) runEnding.set(week, (runEnding.get(addDays(week, -7)) ?? 0) + 1);

  const thisWeek = mondayOf(todayOf(context));
  return {
    // A streak ends only after a whole week without a review. So if the user has not done this
    // week's review yet, last week's streak continues.
    currentStreakCount: runEnding.get(thisWeek) ?? runEnding.get(addDays(thisWeek, -7)) ?? 0,
    longestStreakCount: Math.max(0, ...runEnding.values()),
    totalEntries: weeks.length,
    hasCompletedStreakThisWeek: runEnding.has(thisWeek),
    completedWeekStartDates: weeks,
  };
}
