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

/** In per cent of all that is positive. */
const SLICE_ABOVE = 1;
const BADGE_ABOVE = 7;

/** The categories that are large enough to be seen on the ring, in the order given. */
export function getPieSlices<Entry extends { amount: number }>(entries: readonly Entry[]) {
  const total = entries.reduce((sum, { amount }) => sum + Math.max(0, amount), 0);
  // In whole cents: 7 of 100, divided, comes out a little above 7 %.
  const isAbove = ({ amount }: Entry, percent: number) => amount * 100 > total * percent;
  return entries
    .filter((entry) => isAbove(entry, SLICE_ABOVE))
    .map((entry) => ({ ...entry, hasBadge: isAbove(entry, BADGE_ABOVE) }));
}
