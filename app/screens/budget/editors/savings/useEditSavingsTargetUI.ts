/*
 * Holds the edited savings target, keeps it within its limits and saves it together with the
 * amount left for "Everything Else". The field and the graph both change it through `setTarget`,
 * and the summary follows from the result.
 */
import { useState } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';
import { MAX_BUDGET_AMOUNT } from '~/models/budget/budgetConstants';
import type { BudgetFigures } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { editBudgetPlan } from '~/mutations/budget/editBudgetPlan';
import { useRedux } from '~/state/store/useRedux';
import { getInputRowProps } from '../getInputRowProps';
import { toSummaryData } from '../summaryData';
import { useHandleSave } from '../useHandleSave';

interface Options {
  budgetPlan: BudgetFigures;
  onRequestClose: () => void;
}

/**
 * Edits the savings target. Each increase is taken from "Everything Else", so the target can only
 * grow until nothing is left there.
 */
export function useEditSavingsTargetUI({ budgetPlan, onRequestClose }: Options) {
  const userId = useRedux((state) => state.session.userId);
  const [target, setLocalSavingsTargetAmount] = useState(budgetPlan.savings_target ?? 0);

  const income = budgetPlan.custom_income ?? 0;
  const bills = budgetPlan.custom_bills ?? 0;
  // What remains after bills and all budget items is shared by savings and "Everything Else". With
  // an income of 500,000, bills of 200,000 and items of 150,000, this is 150,000.
  const maxSavingsTargetAmount = budgetPlan.budgetItems.reduce(
    (left, item) => left - item.amount,
    income - bills,
  );
  // The upper limit keeps "Everything Else" from falling below 0: with 150,000 to share, a wish
  // for 180,000 becomes 150,000. The lower limit keeps it from exceeding `MAX_BUDGET_AMOUNT`. The
  // target itself may be negative.
  const setTarget = (wanted: number): void =>
    setLocalSavingsTargetAmount(
      Math.max(
        Math.min(wanted, maxSavingsTargetAmount, MAX_BUDGET_AMOUNT),
        maxSavingsTargetAmount - MAX_BUDGET_AMOUNT,
      ),
    );

  const saving = useHandleSave({
    save: async () => {
      // Both amounts are sent together, so that they still add up to the shared sum: a target of
      // 100,000 out of 150,000 leaves 50,000.
      await editBudgetPlan({
        budgetPlanId: budgetPlan.id,
        savings_target: target,
        everything_else_amount: maxSavingsTargetAmount - target,
      });
      // Runs only after the plan is saved, so a failed save leaves the trait unchanged.
      if (userId) setUserTraits(userId, { budget_savings_target: target });
    },
    success: {
      event: 'Budget Plan Updated',
      properties: { budget_name: 'Savings Target', amount: target },
      toast: 'Successfully updated savings target.',
    },
    failure: {
      event: 'Budget Plan Updated',
      toast: 'Something went wrong, and your savings target was not updated.',
    },
    onRequestClose,
  });

  return {
    ...saving,
    target,
    setTarget,
    summaryData: toSummaryData(
      ['Earnings', income],
      ['Bills & Utilities', bills],
      ['Spending', income - bills - target],
    ),
    inputRowProps: {
      ...getInputRowProps(target, setTarget),
      color: target > 0 ? 'qz-color-data-primary' : 'qz-color-fill-semantic-metricWarning',
    } as const,
  };
}
