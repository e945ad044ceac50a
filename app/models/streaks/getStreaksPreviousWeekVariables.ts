/*
 * Builds the date range of the last full week, Monday to Sunday, before `now`.
 */
import { DateTime } from 'luxon';

export const getStreaksPreviousWeekVariables = (now: DateTime<true> = DateTime.local()) => ({
  streaksPreviousWeekGteDate: now.startOf('week').minus({ weeks: 1 }).toISODate(),
  streaksPreviousWeekLtDate: now.startOf('week').toISODate(),
});
