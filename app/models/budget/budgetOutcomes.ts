/*
 * Sorts a month’s income, bills, spending and savings into named outcomes. The first three divide
 * the actual amount by the expected one and pass the ratio to `classify`. Savings use a percentage
 * of the target and their own bounds.
 */
import { type ActualSavings, getActualSavingsPercentOfTarget } from './pastMonthSavings';

// Only analytics uses these outcomes. The tiles and cards on the screens have their own limits for
// “over” and “under”.

export const EARNINGS_OUTCOME = { under: 'Under', at: 'At', over: 'Over' } as const;
export const BILLS_OUTCOME = EARNINGS_OUTCOME;
export const CURRENT_MONTH_SPENDING_OUTCOME = EARNINGS_OUTCOME;

export const PAST_MONTH_SPENDING_OUTCOME = {
  under: 'Under',
  at: 'At',
  slightlyOver: 'Slightly Over',
  veryOver: 'Very Over',
} as const;

export const SAVINGS_OUTCOME = {
  inTheRed: 'In The Red',
  brokeEven: 'Broke Even',
  inTheGreen: 'In the Green',
  metTarget: 'Met Target',
  overTarget: 'Over Target',
} as const;

/**
 * Exactly 1.01 still counts as `at`. The lower limit differs by caller. If the expected amount is
 * 0, a positive actual amount gives Infinity and so `over`, while 0 / 0 gives NaN, which fails
 * both comparisons and ends as `under`.
 */
function classify(ratio: number, atFrom: number) {
  if (ratio > 1.01) return 'over';
  return ratio >= atFrom ? 'at' : 'under';
}

export const getEarningsOutcome = (month: { expectedIncome: number; actualIncome: number }) =>
  EARNINGS_OUTCOME[classify(month.actualIncome / month.expectedIncome, 0.99)];

export const getBillsOutcome = (month: { expectedBills: number; actualBills: number }) =>
  BILLS_OUTCOME[classify(month.actualBills / month.expectedBills, 0.99)];

interface Spending {
  expectedSpending: number;
  actualSpending: number;
}

/**
 * The lower limit is 1 here, so 995 of 1,000 is still `Under` in the current month, although it
 * would be `At` in a past one.
 */
export const getCurrentMonthSpendingOutcome = (month: Spending) =>
  CURRENT_MONTH_SPENDING_OUTCOME[classify(month.actualSpending / month.expectedSpending, 1)];

/**
 * Splits `over` in two at 1.1: spending 1,050 of 1,000 is `Slightly Over`, and 1,100 is `Very
 * Over`.
 */
export function getPastMonthSpendingOutcome(month: Spending) {
  const ratio = month.actualSpending / month.expectedSpending;
  const outcome = classify(ratio, 0.99);
  if (outcome !== 'over') return PAST_MONTH_SPENDING_OUTCOME[outcome];
  return PAST_MONTH_SPENDING_OUTCOME[ratio >= 1.1 ? 'veryOver' : 'slightlyOver'];
}

export const getSpendingOutcome = (month: Spending & { isCurrentMonth: boolean }) =>
  month.isCurrentMonth ? getCurrentMonthSpendingOutcome(month) : getPastMonthSpendingOutcome(month);

/**
 * Must stay in descending order, because the first bound that the percentage reaches wins. 100
 * misses 106 and reaches 95, so it is `Met Target`. Anything below -5 reaches no bound and is `In
 * The Red`.
 */
const SAVINGS_BOUNDS = [
  [106, 'overTarget'],
  [95, 'metTarget'],
  [5, 'inTheGreen'],
  [-5, 'brokeEven'],
] as const;

export function getSavingsOutcome(month: ActualSavings) {
  const percent = getActualSavingsPercentOfTarget(month);
  return SAVINGS_OUTCOME[SAVINGS_BOUNDS.find(([atLeast]) => percent >= atLeast)?.[1] ?? 'inTheRed'];
}
