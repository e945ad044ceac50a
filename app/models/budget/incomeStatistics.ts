import { DateTime } from 'luxon';
import {
  checkedOf,
  groupByMonth,
  type RecentIncomeTransaction,
  type Records,
  sumOfAmounts,
} from './workflowRecords';

type Income = Records<RecentIncomeTransaction>;

const MONTHS = 3;

/**
 * Returns the user’s selected income, grouped by month. Leaves out months that the bank’s history
 * does not cover completely, unless no other month remains.
 */
function wholeMonths(income: Income, historyStart: DateTime | null) {
  const months = groupByMonth(checkedOf(income));
  const whole = months.filter(({ month }) => !historyStart || month >= historyStart);
  return whole.length > 0 ? whole : months;
}

/** Returns the total income of each month, smallest first. Skips months that have only interest. */
const monthlyTotals = (income: Income, historyStart: DateTime | null): number[] =>
  wholeMonths(income, historyStart)
    .filter(({ records }) => records.some((record) => !record.isInterest))
    .map(({ records }) => sumOfAmounts(records))
    .sort((a, b) => a - b);

const mean = (amounts: number[], count = amounts.length): number =>
  Math.floor(amounts.reduce((sum, amount) => sum + amount, 0) / (count || 1));

type Statistic = (income: Income, historyStart?: DateTime | null) => number;

/**
 * Returns the average income of the last three months, including months without income. Leaves out
 * months that the bank’s history does not cover completely, unless no other month remains.
 */
export function findMonthlyAverageIncome(
  income: Income,
  historyStart: DateTime | null = null,
  today: DateTime = DateTime.local(),
): number {
  const isWhole = (month: DateTime) => !historyStart || month >= historyStart;
  const count = Array.from({ length: MONTHS }, (_, index) =>
    today.startOf('month').minus({ months: index + 1 }),
  ).filter(isWhole).length;
  const months = groupByMonth(checkedOf(income));
  const counted = count > 0 ? months.filter(({ month }) => isWhole(month)) : months;
  return mean(
    counted.map(({ records }) => sumOfAmounts(records)),
    count || months.length,
  );
}

export const findLowestMonthlyIncome: Statistic = (income, historyStart = null) =>
  monthlyTotals(income, historyStart)[0] ?? 0;

export const findMedianMonthlyIncome: Statistic = (income, historyStart = null) => {
  const totals = monthlyTotals(income, historyStart);
  const middle = (totals.length - 1) / 2;
  return mean(totals.slice(Math.floor(middle), Math.ceil(middle) + 1));
};
