/*
 * Holds the amount being edited for one category, and derives a plan that contains this amount
 * without storing it in the saved plan's place.
 */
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
 * Calculates `workingPlan` from the saved plan each time, so that a corrected typing mistake has no
 * effect.
 */
export function useAddEditCategoryBudgetState(budget: BudgetModel, category: BudgetCategory) {
  // The initializer runs on the first render only, so a later change to `budget` does not replace
  // the edited amount. `??` keeps a saved target of 0; the 3-month average is used only when there
  // is no target.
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
