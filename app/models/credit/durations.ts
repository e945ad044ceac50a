import type { Duration } from 'luxon';

// When the app calculates the age of a credit account, a month has 30 days and a year has 365.
const DAY_MS = 86_400_000;
export const MONTH_MS = 30 * DAY_MS;
const YEAR_MS = 365 * DAY_MS;

export const inYears = (duration: Duration): number => duration.toMillis() / YEAR_MS;

export function getFormattedYearMonthDuration(
  duration: Duration,
  { abbreviate, unitSpace, joiner }: { abbreviate: boolean; unitSpace: boolean; joiner: string },
): string {
  const elapsed = Math.max(0, duration.toMillis());
  const rest = Math.round((elapsed % YEAR_MS) / MONTH_MS);
  const parts = [
    [Math.floor(elapsed / YEAR_MS) + Math.floor(rest / 12), abbreviate ? 'yr' : 'year'],
    [rest % 12, abbreviate ? 'mo' : 'month'],
  ] as const;
  return parts
    .filter(([amount]) => amount > 0)
    .map(([amount, unit]) => `${amount}${unitSpace ? ' ' : ''}${unit}${amount === 1 ? '' : 's'}`)
    .join(joiner);
}

export const getFormattedAge = (duration: Duration | null | undefined): string =>
  duration
    ? getFormattedYearMonthDuration(duration, { abbreviate: true, unitSpace: false, joiner: ', ' })
    : 'Unknown';

/** Never returns an empty string, because the text appears in the middle of a sentence. */
export const spellOutDuration = (duration: Duration): string =>
  getFormattedYearMonthDuration(duration, {
    abbreviate: false,
    unitSpace: true,
    joiner: ' and ',
  }) || 'less than a month';
