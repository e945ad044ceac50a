import { toNumber } from '../../support/days.ts';

/**
 * `gaps` is the shortest and the longest time between two paydays, in days. Some of these ranges
 * overlap, so the average time must be at most `meanUpTo`, too.
 */
const RHYTHMS = [
  { schedule: 'weekly', frequency: 52, gaps: [4, 10], meanUpTo: 9 },
  { schedule: 'biweekly', frequency: 26, gaps: [11, 17], meanUpTo: 14.4 },
  { schedule: 'semimonthly', frequency: 24, gaps: [11, 20], meanUpTo: 20 },
  { schedule: 'monthly', frequency: 12, gaps: [25, 36], meanUpTo: 36 },
] as const;

export function findRhythm(days: string[]) {
  const numbers = [...new Set(days)].sort().map(toNumber);
  const gaps = numbers.slice(1).map((day, index) => day - numbers[index]!);
  if (gaps.length === 0) return null;

  const meanIntervalDays = gaps.reduce((sum, gap) => sum + gap, 0) / gaps.length;
  const rhythm = RHYTHMS.find(
    ({ gaps: [least, most], meanUpTo }) =>
      meanIntervalDays <= meanUpTo && gaps.every((gap) => gap >= least && gap <= most),
  );
  return rhythm
    ? { schedule: rhythm.schedule, frequency: rhythm.frequency, meanIntervalDays }
    : null;
}
