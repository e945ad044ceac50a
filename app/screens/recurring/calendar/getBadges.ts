/**
 * Returns the charge whose logo a calendar day shows, and the number of further charges. A day has
 * room for only one logo.
 */
export function getBadges<Item extends { subscription: { isIncome: boolean } }>(
  hasPayroll: boolean,
  items: readonly Item[],
) {
  // On a payday, leaves out the income, because the day already shows a payday mark and the
  // income's total.
  const candidates = hasPayroll
    ? items.filter(({ subscription }) => !subscription.isIncome)
    : items;
  return { shown: candidates[0], hiddenCount: Math.max(0, candidates.length - 1) };
}
