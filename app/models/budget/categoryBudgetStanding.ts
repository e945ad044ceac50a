/*
 * Works out how much of a budget was spent and words the result for a category, the bills,
 * everything else or the whole plan. `getBudgetAndAmountSpent` finds the line that is shown and
 * returns its two amounts. The other functions take such a pair and derive the comparison,
 * proportion, heading and sentence. Missing amounts count as 0, so the divisions here must cope
 * with a budget of 0.
 */
import { DateTime } from 'luxon';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

interface Item {
  id: string;
  amount: number;
  amountSpent: number;
}

export interface PlanStanding {
  amountBudgeted: number;
  amountSpent: number;
  budgetItems: readonly Item[];
  billsAndUtilitiesBudgetItem: { targetAmount: number | null; actualAmount: number | null } | null;
  everythingElseBudgetItem: { amount: number | null } | null;
}

export type ShownBudget = 'bills' | { id: string } | null | undefined;

interface Line {
  type: string;
  budgetPlan: PlanStanding;
  categoryBudget?: Item | undefined;
}

export function getBudgetAmount({ type, budgetPlan, categoryBudget }: Line): number {
  if (type === 'category') return categoryBudget?.amount ?? 0;
  if (type === 'bills') return budgetPlan.billsAndUtilitiesBudgetItem?.targetAmount ?? 0;
  if (type === 'everythingElse') return budgetPlan.everythingElseBudgetItem?.amount ?? 0;
  // Any other type stands for the whole plan. `getAmountSpent` has the same fallback, and the two
  // must agree so that both amounts describe the same line.
  return budgetPlan.amountBudgeted;
}

export function getAmountSpent({ type, budgetPlan, categoryBudget }: Line): number {
  const bills = budgetPlan.billsAndUtilitiesBudgetItem?.actualAmount ?? 0;
  if (type === 'category') return categoryBudget?.amountSpent ?? 0;
  if (type === 'bills') return bills;
  if (type !== 'everythingElse') return budgetPlan.amountSpent;
  // Returns the spending outside bills and budgeted categories. The amount is negative if refunds
  // exceed this spending.
  return budgetPlan.budgetItems.reduce(
    (rest, item) => rest - item.amountSpent,
    budgetPlan.amountSpent - bills,
  );
}

const TYPES_BY_ID: Record<string, string> = { 'everything-else': 'everythingElse', bills: 'bills' };

export function getBudgetAndAmountSpent({
  budgetItem,
  budgetPlan,
}: {
  budgetItem: ShownBudget;
  budgetPlan: PlanStanding | null | undefined;
}) {
  const id = budgetItem === 'bills' ? budgetItem : budgetItem?.id;
  // A budgeted category with this id takes precedence over the fixed ids in `TYPES_BY_ID`.
  const categoryBudget = budgetPlan?.budgetItems.find((item) => item.id === id);
  const type = categoryBudget ? 'category' : TYPES_BY_ID[id ?? ''];
  // An unknown id must stop here. Otherwise the functions above would treat it as the whole plan
  // and return its totals.
  if (!budgetPlan || !type) return { budgetAmount: 0, amountSpent: 0 };

  const line = { type, budgetPlan, categoryBudget };
  return { budgetAmount: getBudgetAmount(line), amountSpent: getAmountSpent(line) };
}

export type BudgetComparison = 'over' | 'under' | 'at';

interface Usage {
  usedAmount: number;
  budgetAmount: number;
}

export function getBudgetSpentComparison({ usedAmount, budgetAmount }: Usage): BudgetComparison {
  // With a budget of 0, any spending gives `Infinity` and counts as over. 0 / 0 is `NaN`, which
  // fails both comparisons and results in 'at'.
  const ratio = usedAmount / budgetAmount;
  if (ratio > 1.01) return 'over';
  return ratio < 0.989 ? 'under' : 'at';
}

export function getSpentProportion(budgetAmount: number, spentAmount: number): number {
  const ratio = spentAmount / budgetAmount;
  // Two significant digits are kept, so 0.754 becomes 0.75 and 0.996 becomes 1. A budget of 0
  // gives no finite ratio and results in 0, even if money was spent.
  return Number.isFinite(ratio) ? Number(Math.min(Math.max(ratio, 0), 1).toPrecision(2)) : 0;
}

interface Period {
  timePeriod: TimePeriod;
  budgetAmount: number;
  spentAmount: number;
}

/**
 * Luxon intervals exclude their end. At that very moment a period stops being current, and
 * `isPastRange` without a `lastDay` starts to be true.
 */
const isCurrent = ({ interval }: TimePeriod): boolean => interval.contains(DateTime.now());

/**
 * Whether the time range is over. If the user filters by dates, `lastDay` is the last day that the
 * filter includes.
 */
export const isPastRange = ({ interval }: TimePeriod, lastDay: string | null | undefined) =>
  lastDay ? lastDay < DateTime.now().toISODate() : interval.end <= DateTime.now();

export function getLeftForSpendHeadingText({ timePeriod, budgetAmount, spentAmount }: Period) {
  if (isCurrent(timePeriod)) return 'Left To Spend';
  // This compares exact amounts, without the 1 percent tolerance of `getBudgetSpentComparison`. A
  // past month with 20,100 of 20,000 is headed “Over Budget By” but keeps the default color.
  if (spentAmount > budgetAmount) return 'Over Budget By';
  return budgetAmount === 0 ? 'Left To Spend' : 'Under Budget By';
}

export function getLeftForSpend(period: Period) {
  const { timePeriod, budgetAmount, spentAmount } = period;
  // `left` is negative after overspending. The current month then shows 0, while other periods
  // show the size of the difference, because their heading names the direction.
  const left = budgetAmount - spentAmount;
  const isOver = getBudgetSpentComparison({ usedAmount: spentAmount, budgetAmount }) === 'over';
  return {
    amountText: formatScaledAmount(isCurrent(timePeriod) ? Math.max(left, 0) : Math.abs(left)),
    color: isOver ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-default',
    spentProportion: getSpentProportion(budgetAmount, spentAmount),
    headingText: getLeftForSpendHeadingText(period),
    shouldShowEditBudget: isCurrent(timePeriod),
  } as const;
}

export function getBudgetContentText({
  isPastInterval,
  usedAmount,
  budgetAmount,
  budgetComparison,
}: Usage & { isPastInterval: boolean; budgetComparison: BudgetComparison }): string {
  const [spent, budget] = [formatScaledAmount(usedAmount), formatScaledAmount(budgetAmount)];
  // For an exceeded budget, the past tense names the total spent, $250 of $200, and the present
  // tense names the excess, $50.
  const sentences = isPastInterval
    ? {
        at: `You were at your budget of ${budget}.`,
        over: `You spent ${spent} and your budget was ${budget}.`,
        under: `You spent ${spent} of your ${budget} budget.`,
      }
    : {
        at: `You’re at your budget of ${budget}.`,
        over: `You’ve spent ${formatScaledAmount(usedAmount - budgetAmount)} over your ${budget} budget.`,
        under: `You’ve spent ${spent} of your ${budget} budget.`,
      };
  return sentences[budgetComparison];
}
