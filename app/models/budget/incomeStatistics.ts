import type { DateTime } from 'luxon';
import {
  checkedOf,
  groupByMonth,
  type RecentIncomeTransaction,
  type Records,
  sumOfAmounts,
} from './workflowRecords';

type Income = Records<RecentIncomeTransaction>;

/**
 * Of the months that have a ticked record, smallest first. A bank hands over a few months to the
 * day: of the first one it may show a single paycheck, which is no month's pay.
 */
function monthlyTotals(income: Income, historyStart: DateTime | null): number[] {
  const months = groupByMonth(checkedOf(income));
  const whole = months.filter(({ month }) => !historyStart || month >= historyStart);
  return (whole.length > 0 ? whole : months)
    .map(({ records }) => sumOfAmounts(records))
    .sort((a, b) => a - b);
}

const mean = (amounts: number[]): number =>
  Math.floor(amounts.reduce((sum, amount) => sum + amount, 0) / (amounts.length || 1));

type Statistic = (income: Income, historyStart?: DateTime | null) => number;

export const findMonthlyAverageIncome: Statistic = (income, historyStart = null) =>
  mean(monthlyTotals(income, historyStart));

export const findLowestMonthlyIncome: Statistic = (income, historyStart = null) =>
  monthlyTotals(income, historyStart)[0] ?? 0;

export const findMedianMonthlyIncome: Statistic = (income, historyStart = null) => {
  const totals = monthlyTotals(income, historyStart);
  const middle = (totals.length - 1) / 2;
  return mean(totals.slice(Math.floor(middle), Math.ceil(middle) + 1));
};
