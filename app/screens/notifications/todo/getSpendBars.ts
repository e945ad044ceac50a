const share = (part: number, whole: number) =>
  Math.max(1, Math.round((part / Math.max(whole, 1)) * 100));

/** In percent of the larger of the two. The smaller one never quite vanishes. */
export const getSpendBars = (spent: number, earned: number) => ({
  spent: spent < earned ? share(spent, earned) : 100,
  earned: earned < spent ? share(earned, spent) : 100,
  isOverspent: spent > earned,
});
