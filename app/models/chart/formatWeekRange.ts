/*
 * Writes a week’s visible label and its accessibility label with the same helper, which differ in
 * pattern and separator.
 */
import type { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

const PATTERNS = { short: 'MMM d', long: 'MMMM d' } as const;

/** Labels the seven days that begin with `weekStart`, for example `Mar 3–9`. */
export function formatWeekRange(weekStart: DateTime, style: keyof typeof PATTERNS = 'short') {
  // Adds 6 days, not 7, because the label names the last day of the week itself.
  const weekEnd = weekStart.plus({ days: 6 });
  // Repeats the month only if it changes: `Mar 3–9`, but `Apr 28–May 4`.
  const write = (pattern: string, separator: string) =>
    formatEnglish(weekStart, pattern) +
    separator +
    formatEnglish(weekEnd, weekStart.hasSame(weekEnd, 'month') ? 'd' : pattern);
  return {
    weekRange: write(PATTERNS[style], '–'),
    weekRangeAccessibilityLabel: `Week of ${write(PATTERNS.long, ' to ')}`,
  };
}
