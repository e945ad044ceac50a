/*
 * Computes the figures of the spending chart for one month. The amounts of that month and the one
 * before become running totals per day, and the current total, the comparison and the bounds are
 * read from these two curves. Without a viewer, sample transactions replace both months, while
 * income and budget are 0.
 */
import { DateTime } from 'luxon';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import {
  GetChartData_ViewerFragmentDoc,
  type GetChartData_ViewerFragment,
} from './GetChartData.generated';
import { getCumulativesForMonth } from './getCumulativesForMonth';
import { loadingCurrentTransactions, loadingPreviousTransactions } from './loadingTransactions';

type Plan = NonNullable<GetChartData_ViewerFragment['budgetPlan']>;

const SAVINGS_STEP = 500;

/**
 * Rounds the savings instead of the budget, so that both still add up to the target. With a target
 * of 10,000 and 7,300 budgeted, the savings of 2,700 round to 2,500 and the budget is 7,500.
 */
function getBudgetAmount({ earningsBudgetItem, amountBudgetedWithRecurring }: Plan): number {
  const target = earningsBudgetItem?.targetAmount ?? 0;
  const savings = target - (amountBudgetedWithRecurring ?? 0);
  return target - Math.round(savings / SAVINGS_STEP) * SAVINGS_STEP;
}

/**
 * Ignores the sign, because earnings are stored as negative amounts. Returns 0 for an empty
 * history.
 */
function getMedian(history: readonly { amount: number }[]): number {
  const sorted = history.map(({ amount }) => Math.abs(amount)).sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? 0;
}

interface Source {
  /** The first day of the month to show. Defaults to the current month. */
  currentMonth?: string | undefined;
  /** While this is missing, the chart shows sample data. */
  fragment: FragmentType<typeof GetChartData_ViewerFragmentDoc> | null | undefined;
}

/** Compares the spending of a month with the previous month, the budget and the usual income. */
export function getChartData({ currentMonth, fragment }: Source) {
  const viewer = getFragment(GetChartData_ViewerFragmentDoc, fragment);
  const today = DateTime.now();
  const month = (currentMonth ? DateTime.fromISO(currentMonth) : today).startOf('month');
  const monthBefore = month.minus({ months: 1 });
  const isCurrent = month.hasSame(today, 'month');

  // The current month's curve stops today, so its last point is the total so far. Any other month
  // runs to its last day.
  const current = getCumulativesForMonth(viewer?.current ?? loadingCurrentTransactions, {
    numberOfDays: isCurrent ? today.day : month.daysInMonth!,
    firstDayOfMonth: month,
  });
  const previous = getCumulativesForMonth(viewer?.previous ?? loadingPreviousTransactions, {
    numberOfDays: monthBefore.daysInMonth!,
    firstDayOfMonth: monthBefore,
  });
  // A plan that exists but is not set up counts as no plan, so `hasBudgetPlan` is false as well.
  const plan = viewer?.budgetPlan && isBudgetSetUp(viewer.budgetPlan) ? viewer.budgetPlan : null;
  const budgetAmount = plan ? getBudgetAmount(plan) : 0;

  // The `!` assertions hold because both curves cover at least one day. The comparison reads the
  // previous month on the same day: on the 10th, index 10 - 1 = 9 is its 10th day. The upper bound
  // considers every point, because refunds can pull a curve below its earlier peak.
  return {
    currentCumulative: current,
    previousCumulative: previous,
    currentTotal: current.at(-1)!.amount,
    previousCompareTotal: previous[Math.min(current.length, previous.length) - 1]!.amount,
    medianMonthlyIncome: getMedian(viewer?.earningsHistory ?? []),
    hasBudgetPlan: plan !== null,
    budgetAmount,
    amountUpperBound: Math.max(budgetAmount, ...[...current, ...previous].map((day) => day.amount)),
    dateUpperBound: Math.max(current.length, previous.length),
    currentMonthIsActuallyCurrent: isCurrent,
  };
}

export type SpendChartData = ReturnType<typeof getChartData>;
