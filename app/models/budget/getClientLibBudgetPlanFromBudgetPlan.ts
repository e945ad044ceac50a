/*
 * Converts a stored budget plan into the editable model. Income, bills and “everything else”
 * become 0 if they are not set, and each budget item is reduced to its category id and target
 * amount. The savings target decides which constructor builds the model.
 */
import {
  type BudgetModel,
  getBaseBudgetPlan,
  getBudgetPlanWithSavingTarget,
} from './budgetPlanModel';

/** The fields of a stored budget plan from which its editable copy is created. */
export interface BudgetFigures {
  id: string;
  custom_income?: number | null;
  custom_bills?: number | null;
  savings_target?: number | null;
  everythingElseBudgetItem?: { amount?: number | null } | null;
  budgetItems: readonly { amount: number; transactionCategory: { id: string } }[];
}

export function getClientLibBudgetPlanFromBudgetPlan({
  budgetPlan,
}: {
  budgetPlan: BudgetFigures;
}): BudgetModel {
  const fields = {
    budgetPlanId: budgetPlan.id,
    earningTarget: budgetPlan.custom_income ?? 0,
    billsAndUtilitiesTarget: budgetPlan.custom_bills ?? 0,
    everythingElseTarget: budgetPlan.everythingElseBudgetItem?.amount ?? 0,
    budgetItems: budgetPlan.budgetItems.map(({ amount, transactionCategory }) => ({
      categoryId: transactionCategory.id,
      targetAmount: amount,
    })),
  };
  const savingTarget = budgetPlan.savings_target;
  // The loose comparison matches both null and undefined. A target of 0 is a real target and takes
  // the second branch.
  return savingTarget == null
    ? getBaseBudgetPlan(fields)
    : getBudgetPlanWithSavingTarget({ ...fields, savingTarget });
}
