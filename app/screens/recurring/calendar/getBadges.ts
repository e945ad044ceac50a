/** A cell has room for one logo: the day's first, and how many more charges it stands for. */
export function getBadges<Item extends { subscription: { isIncome: boolean } }>(
  hasPayroll: boolean,
  items: readonly Item[],
) {
  // A paycheck with an amount has a mark of its own.
  const candidates = hasPayroll
    ? items.filter(({ subscription }) => !subscription.isIncome)
    : items;
  return { shown: candidates[0], hiddenCount: Math.max(0, candidates.length - 1) };
}
