import {
  checkedOf,
  groupByMonth,
  type RecentIncomeTransaction,
  type Records,
  sumOfAmounts,
} from './workflowRecords';

type Income = Records<RecentIncomeTransaction>;

/** Of the months that have a ticked record, smallest first. */
const monthlyTotals = (income: Income): number[] =>
  groupByMonth(checkedOf(income))
    .map(({ records }) => sumOfAmounts(records))
    .sort((a, b) => a - b);

const mean = (amounts: number[]): number =>
  Math.floor(amounts.reduce((sum, amount) => sum + amount, 0) / (amounts.length || 1));

export const findMonthlyAverageIncome = (income: Income): number => mean(monthlyTotals(income));

export const findLowestMonthlyIncome = (income: Income): number => monthlyTotals(income)[0] ?? 0;

export function findMedianMonthlyIncome(income: Income): number {
  const totals = monthlyTotals(income);
  const middle = (totals.length - 1) / 2;
  return mean(totals.slice(Math.floor(middle), Math.ceil(middle) + 1));
}
