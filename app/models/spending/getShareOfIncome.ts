/**
 * Returns an amount in percent of the income. Returns null from 1,000 percent on, because a few
 * cents of interest are no income to compare with.
 */
export function getShareOfIncome(cents: number, income: number): number | null {
  const percent = income > 0 ? (cents * 100) / income : Infinity;
  return Math.round(Math.abs(percent)) < 1000 ? percent : null;
}
