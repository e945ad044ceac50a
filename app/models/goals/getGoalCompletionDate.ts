/*
 * Projects when a goal is reached at the current pace, or returns now if it has no target or has
 * met it.
 */
import { DateTime } from 'luxon';

interface Pace {
  totalCentsToSave: number | null | undefined;
  monthlySavingsCents: number;
  currentCentsSaved: number;
}

const LONGEST_MONTHS = 1200;

export function getGoalCompletionDate({
  totalCentsToSave,
  monthlySavingsCents,
  currentCentsSaved,
}: Pace): DateTime {
  const now = DateTime.now();
  if (totalCentsToSave == null || currentCentsSaved >= totalCentsToSave) return now;
  // The cap also covers a pace of 0, where the division gives Infinity.
  return now.plus({
    months: Math.min((totalCentsToSave - currentCentsSaved) / monthlySavingsCents, LONGEST_MONTHS),
  });
}
