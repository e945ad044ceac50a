import { useState } from 'react';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import {
  type BudgetModel,
  hasSavingTarget,
  setBudgetItemTargetBaseBudgetPlan,
  setBudgetItemTargetForSavingsTargetBudgetPlan,
} from '~/models/budget/budgetPlanModel';
import type { BudgetCategory } from '~/models/budget/EditableBudgetPlan';

/**
 * Calculates each change from the saved plan, so that a mistyped amount does not reduce "Everything
 * Else" for good.
 */
export function useAddEditCategoryBudgetState(budget: BudgetModel, category: BudgetCategory) {
  const [amount, setAmount] = useState(() =>
    clampBudgetAmount(
      budget.budgetItems[category.id]?.targetAmount ?? category.average3MonthSpend ?? 0,
    ),
  );
  const budgetItem = { categoryId: category.id, targetAmount: amount };
  return {
    amount,
    setAmount: (next: number) => setAmount(clampBudgetAmount(next)),
    workingPlan: hasSavingTarget(budget)
      ? setBudgetItemTargetForSavingsTargetBudgetPlan({ budget, budgetItem })
      : setBudgetItemTargetBaseBudgetPlan({ budget, budgetItem }),
  };
}
