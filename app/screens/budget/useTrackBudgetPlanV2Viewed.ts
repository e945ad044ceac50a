/*
 * Reports the viewed budget month to analytics. `describeMonth` turns the viewer fragment into a
 * flat set of planned amounts, actual amounts and outcomes, and the hook sends that set when the
 * screen is focused. A ref remembers the last set sent, so returning to the screen with unchanged
 * amounts sends nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { DateTime, type Interval } from 'luxon';
import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  getBillsOutcome,
  getEarningsOutcome,
  getSavingsOutcome,
  getSpendingOutcome,
} from '~/models/budget/budgetOutcomes';
import { isInThisMonth } from '~/models/budget/budgetPeriods';
import * as projection from '~/models/budget/savingsProjection';
import { useStableValue } from '~/utilities/react/useStableValue';
import {
  TrackBudgetPlanV2ViewedFragmentFragmentDoc as Document,
  type TrackBudgetPlanV2ViewedFragmentFragment as Viewer,
} from './SavingsBudgetExperienceContainer.generated';

/**
 * Builds a new object on each call, with missing plan amounts counted as 0. A viewer without a
 * plan is therefore still reported.
 */
function describeMonth({ past30DaysSpend, budgetPlan: plan }: Viewer, start: DateTime) {
  const isCurrentMonth = isInThisMonth(start);
  const daysRemaining = projection.getSavingsDaysRemaining();
  const expectedIncome = plan?.custom_income ?? 0;
  const actualIncome = plan?.earningsBudgetItem?.actualAmount ?? 0;
  const expectedBills = plan?.custom_bills ?? 0;
  const actualBills = plan?.billsAndUtilitiesBudgetItem?.actualAmount ?? 0;
  const expectedSpending = plan?.amountBudgeted ?? 0;
  const actualSpending = plan?.amountSpent ?? 0;
  // Does not subtract the bills, because `expectedSpending` already includes them.
  const savingsTarget = plan?.savings_target ?? expectedIncome - expectedSpending;

  const { leftForSpendDailyAmount } = projection.getSavingsTargetLeftForSpendDailyAmount({
    amountBudgeted: expectedSpending,
    amountSpentThisMonth: actualSpending,
    daysRemaining,
  });
  // Projects from the planned income and not from the income received so far. Only the current
  // month's status uses the result.
  const projectedSavings = projection.getSavingsTargetProjectedSavings({
    targetIncome: expectedIncome,
    actualSpendIncludingBills: actualSpending,
    past30DaysSpend,
    daysRemaining,
  });
  // The two kinds of month report different properties: the current month has only a projected
  // status, while a past month has the final amount and its outcome. With 4800 earned and 5000
  // spent, a past month reports savings of -200.
  const savings = isCurrentMonth
    ? {
        projected_saving_status: projection.getProjectedSavingsTileChipLabel({
          projectedSavings,
          savingsTarget,
        }),
      }
    : {
        savings_actual: actualIncome - actualSpending,
        savings_outcome: getSavingsOutcome({
          amountEarned: actualIncome,
          amountSpent: actualSpending,
          savingsTarget,
        }),
      };

  return {
    month: start.toLocaleString(DateTime.DATE_SHORT),
    month_type: isCurrentMonth ? 'current' : 'past',
    earnings_budget: expectedIncome,
    earnings_actual: actualIncome,
    bills_budget: expectedBills,
    bills_actual: actualBills,
    spending_budget: expectedSpending,
    spending_actual: actualSpending,
    thirty_day_average_spend: past30DaysSpend / 30,
    daily_left_for_spending: `${leftForSpendDailyAmount}/day`,
    earnings_outcome: getEarningsOutcome({ expectedIncome, actualIncome }),
    bills_outcome: getBillsOutcome({ expectedBills, actualBills }),
    spending_outcome: getSpendingOutcome({ expectedSpending, actualSpending, isCurrentMonth }),
    savings_target: savingsTarget,
    ...savings,
  };
}

/**
 * Reports the month's amounts to analytics once the user sees them, and again only after a change.
 */
export function useTrackBudgetPlanV2Viewed({
  fragment,
  monthOfInterest,
}: {
  /**
   * May be missing while the data loads; nothing is reported until it arrives.
   */
  fragment: FragmentType<typeof Document> | null | undefined;
  monthOfInterest: Interval<true>;
}): void {
  const viewer = getFragment(Document, fragment);
  // `describeMonth` returns a new object on every render, so the effect and the ref need a stable
  // reference. Without it, each render would look like a change and send another event.
  const properties = useStableValue(
    viewer ? describeMonth(viewer, monthOfInterest.start) : undefined,
  );
  const isFocused = useIsFocused();
  // Holds the object last sent, compared by identity. It is a ref because updating it must not
  // cause a render.
  const reported = useRef<unknown>(null);

  useEffect(() => {
    // The focus check keeps a screen that is mounted but not in front from counting as viewed.
    // Gaining focus runs the effect again, which then sends the waiting properties.
    if (!properties || !isFocused || reported.current === properties) return;
    reported.current = properties;
    trackEvent('Budget Plan Budget Screen Viewed', properties);
  }, [properties, isFocused]);
}
