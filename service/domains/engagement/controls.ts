import { todayOf } from '../../context.ts';
import type { Controls } from '../../domain.ts';
import { change, refuse } from '../../support/change.ts';
import { addDays, toNumber, weekdayOf } from '../../support/days.ts';
import { moveChallengesBack } from '../challenges/moveChallengesBack.ts';
import { addStreakEntry, streakOf } from './streak.ts';

export default {
  /** As if the user's challenge and streak had happened this many days earlier. */
  moveBack: (context, { days }) =>
    change(context, (_, personId) => {
      if (typeof days !== 'number' || !Number.isInteger(days)) refuse('days', 'Must be whole days');
      moveChallengesBack(context, days);
      const weeks = streakOf(context).completedWeekStartDates;
      context.db.prepare('DELETE FROM streak_entries WHERE user_id = ?').run(personId);
      // Only the week of an entry is kept, so each counts as made on today's weekday.
      const sinceMonday = (weekdayOf(toNumber(todayOf(context))) + 6) % 7;
      for (const monday of weeks) addStreakEntry(context, addDays(monday, sinceMonday - days));
    }),
} satisfies Controls;
