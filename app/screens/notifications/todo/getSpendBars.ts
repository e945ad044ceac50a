const share = (part: number, whole: number) =>
  Math.max(1, Math.round((part / Math.max(whole, 1)) * 100));

/**
 * Returns both amounts in percent of the larger one. The minimum is 1%, so that the smaller bar
 * stays visible.
 */
export const getSpendBars = (spent: number, earned: number) => ({
  spent: spent < earned ? share(spent, earned) : 100,
  earned: earned < spent ? share(earned, spent) : 100,
  isOverspent: spent > earned,
});
