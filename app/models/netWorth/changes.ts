const LIMIT_PERCENT = 500;

/** Returns the amount, in cents, from which a total needs a smaller heading. */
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
 * Compares the current amount with the first amount above 0. Returns null if the change is 0
 * percent or too large to be useful.
 */
export function getPercentChange(current: number, history: readonly number[]) {
  const baseline = history.find((amount) => amount > 0);
  if (baseline === undefined) return null;
  const percent = Math.round((Math.abs(current - baseline) / baseline) * 100);
  return percent === 0 || percent >= LIMIT_PERCENT ? null : { percent, isRise: current > baseline };
}
