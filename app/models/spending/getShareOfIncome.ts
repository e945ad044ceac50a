/**
 * Returns an amount in percent of the income. Returns null at 1,000 percent or more, because the
 * income is then tiny, such as a few cents of interest.
 */
export function getShareOfIncome(cents: number, income: number): number | null {
  const percent = income > 0 ? (cents * 100) / income : Infinity;
  return Math.round(Math.abs(percent)) < 1000 ? percent : null;
}
