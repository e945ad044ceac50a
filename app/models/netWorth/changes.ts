const LIMIT_PERCENT = 500;

/** Returns the smallest amount, in cents, that needs a smaller font to fit on the screen. */
export const getLargeAmountLimit = (isWideWindow: boolean): number =>
  isWideWindow ? 10_000_000_000 : 1_000_000_000;

export function describeRange(months: number): string {
  if (months === 1) return 'last month';
  if (months < 12) return `last ${months} months`;
  const years = Math.ceil(months / 6) / 2;
  return years === 1 ? 'last year' : `last ${years} years`;
}

/**
 * Whether to show a change in percent. If the previous amount was very small, the percentage is
 * huge and means nothing.
 */
export const isChangeMeaningful = (current: number, previous: number): boolean =>
  previous !== 0 &&
  Math.abs(Math.round((Math.abs(current - previous) / previous) * 100)) <= LIMIT_PERCENT;

/**
 * Returns how much the amount has changed since the first amount above 0 in `history`. Returns null
 * if the change is 0 percent, or so large that it means nothing.
 */
export function getPercentChange(current: number, history: readonly number[]) {
  const baseline = history.find((amount) => amount > 0);
  if (baseline === undefined) return null;
  const percent = Math.round((Math.abs(current - baseline) / baseline) * 100);
  return percent === 0 || percent >= LIMIT_PERCENT ? null : { percent, isRise: current > baseline };
}
