/** Multiplied first: 29 / 100 * 100 falls just short of 29. */
export const getPercentAchieved = (savedCents: number, targetCents: number): number =>
  targetCents <= 0 ? 0 : Math.min(100, Math.floor((savedCents * 100) / targetCents));
