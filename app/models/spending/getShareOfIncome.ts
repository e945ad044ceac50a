/** In per cent; none beside next to nothing, such as cents of interest: that is no income to compare with. */
export function getShareOfIncome(cents: number, income: number): number | null {
  const percent = income > 0 ? (cents * 100) / income : Infinity;
  return Math.round(Math.abs(percent)) < 1000 ? percent : null;
}
