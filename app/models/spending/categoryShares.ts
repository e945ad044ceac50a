export const isBills = (entry: { transactionCategory: { iconKey: string } }): boolean =>
  entry.transactionCategory.iconKey === 'bills_utilities';

export const getTotalSpend = ({
  currentSpentForBreakdown,
  billsCategoryAmount = 0,
  includeBills = true,
}: {
  currentSpentForBreakdown: number;
  billsCategoryAmount?: number;
  includeBills?: boolean;
}): number => currentSpentForBreakdown - (includeBills ? 0 : billsCategoryAmount);

/**
 * Percentages of the total spending. Above the first one, a category gets a slice in the ring
 * chart. Above the second one, the slice also gets a badge.
 */
const SLICE_ABOVE = 1;
const BADGE_ABOVE = 7;

/**
 * Returns the categories that are large enough to be visible in the ring chart. Keeps their order.
 */
export function getPieSlices<Entry extends { amount: number }>(entries: readonly Entry[]) {
  const total = entries.reduce((sum, { amount }) => sum + Math.max(0, amount), 0);
  // Multiplies instead of dividing, because `7 / 100 * 100` is slightly more than 7. Exactly 7
  // percent must not get a badge.
  const isAbove = ({ amount }: Entry, percent: number) => amount * 100 > total * percent;
  return entries
    .filter((entry) => isAbove(entry, SLICE_ABOVE))
    .map((entry) => ({ ...entry, hasBadge: isAbove(entry, BADGE_ABOVE) }));
}
