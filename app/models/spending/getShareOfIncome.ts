/**
 * Returns an amount in percent of the income, or null if that is 1,000 percent or more. In that
 * case, the income is tiny, such as a few cents of interest, and the percentage means nothing.
 */
export function getShareOfIncome(cents: number, income: number): number | null {
  const percent = income > 0 ? (cents * 100) / income : Infinity;
  return Math.round(Math.abs(percent)) < 1000 ? percent : null;
}
