/*
 * Computes what the current month's savings tile and its modal show. Amounts from the budget plan
 * default to 0, and the functions from `savingsProjection` turn them, together with the remaining
 * days, into the projected savings, a daily amount, labels and texts. The chip, the texts and the
 * modal all receive the same `standing`, so they judge the same figures. The memoized chart helper
 * also serves the tile for past months.
 */
import { useMemo } from 'react';
import { getSavingsTileChartProps } from '~/models/budget/savingsChart';
import * as projection from '~/models/budget/savingsProjection';
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { SavingsTargetTileFragmentFragment as Viewer } from './savingsTiles.generated';

/**
 * The dependencies are the three single values, because callers pass a new object on each render,
 * which would defeat the memo.
 */
export const useSavingsTileChartProps: typeof getSavingsTileChartProps = ({
  savings,
  savingsTarget,
  isCurrentMonth,
}) =>
  useMemo(
    () => getSavingsTileChartProps({ savings, savingsTarget, isCurrentMonth }),
    [savings, savingsTarget, isCurrentMonth],
  );

/** Projects the savings of the current month, assuming the same spending as in the last 30 days. */
export function useSavingsTargetTile({
  past30DaysSpend,
  budgetPlan,
}: Pick<Viewer, 'past30DaysSpend' | 'budgetPlan'>) {
  // The projection starts from the income set in the plan, not from the earnings received so far.
  const targetIncome = budgetPlan?.custom_income ?? 0;
  const actualSpendIncludingBills = budgetPlan?.amountSpent ?? 0;
  const bills = budgetPlan?.billsAndUtilitiesBudgetItem;
  // With 100,000 planned and 50,000 paid, 50,000 is still reserved. The floor of 0 matters when
  // bills cost more than planned: a negative value would raise the amount budgeted for spending
  // below.
  const unpaidBills = Math.max((bills?.targetAmount ?? 0) - (bills?.actualAmount ?? 0), 0);
  const amountBudgeted = budgetPlan?.amountBudgeted ?? 0;
  const savingsTarget = budgetPlan?.savings_target ?? 0;
  // The projection, the daily amount and the modal share this count. The one from
  // `getDaysRemaining` appears only in `debug`.
  const daysRemaining = projection.getSavingsDaysRemaining();
  // Stays unrounded here, and the modal rounds it for display.
  const thirtyDayAvg = past30DaysSpend / 30;

  const month = { targetIncome, actualSpendIncludingBills, past30DaysSpend, daysRemaining };
  const spending = {
    // Leaves out the money for unpaid bills, because the user cannot spend it on anything else.
    amountBudgeted: amountBudgeted - unpaidBills,
    amountSpentThisMonth: actualSpendIncludingBills,
  };
  const projectedSavings = projection.getSavingsTargetProjectedSavings(month);
  const daily = projection.getSavingsTargetLeftForSpendDailyAmount({ ...spending, daysRemaining });
  const standing = { projectedSavings, savingsTarget };

  return {
    isCurrentMonth: true,
    savingsValue: formatWholeAmount(projectedSavings),
    savingsValueColor: projection.getSavingsTargetTileValueColor(projectedSavings),
    savingsTarget: formatWholeAmount(savingsTarget),
    chipProps: {
      chipVariant: projection.getProjectedSavingsTileChipVariant(standing),
      modalProps: {
        savingTargetState: projection.getProjectedSavingsTileChipLabel(standing),
        ...standing,
        daysRemaining,
        leftForSpending: daily.leftForSpendDailyAmountRaw,
        thirtyDayAvg,
      },
    },
    titleText: projection.getProjectedSavingsTileTitleText({ ...standing, ...spending }),
    bodyText: projection.getProjectedSavingsTileBodyText({ ...standing, ...spending, ...daily }),
    chartProps: useSavingsTileChartProps({
      savings: projectedSavings,
      savingsTarget,
      isCurrentMonth: true,
    }),
    debug: {
      ...month,
      ...standing,
      daysRemainingInMonth: getDaysRemaining(),
      amountBudgeted,
      thirtyDayAvg,
      expectedSpendForRestOfMonth: Math.round(thirtyDayAvg * daysRemaining),
    },
  } as const;
}
