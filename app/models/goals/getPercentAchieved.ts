/**
 * Multiplies before it divides, because `29 / 100 * 100` is slightly less than 29 and would be
 * rounded down to 28.
 */
export const getPercentAchieved = (savedCents: number, targetCents: number): number =>
  targetCents <= 0 ? 0 : Math.min(100, Math.floor((savedCents * 100) / targetCents));
