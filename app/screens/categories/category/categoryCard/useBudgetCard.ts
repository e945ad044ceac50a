/*
 * Prepares the amounts and texts of the budget card and opens the editor for its budget.
 * `useBudgetCard` joins the two: it passes the same budget and plan to `useBudgetCardProps` for
 * display and to `handleOpenEditBudgetSheet` for editing.
 */
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import {
  getBudgetAndAmountSpent,
  getLeftForSpend,
  isPastRange,
  type ShownBudget,
} from '~/models/budget/categoryBudgetStanding';
import { readEditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { navigateToEditCategoryBudgetItem } from '~/navigation/helpers/budget/budgetEditors';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import type { BudgetCard_BudgetPlanFragment } from './BudgetCard_budgetPlan.generated';

type Plan = BudgetCard_BudgetPlanFragment | null | undefined;

export interface ShownRange {
  timePeriod: TimePeriod;
  categoryScreenFilterSort: { dates?: { to?: string | null } | null };
}

export function handleOpenEditBudgetSheet(opened: {
  budgetPlan: Plan;
  budgetItem: ShownBudget;
  isSavingsInBudgetsBudget?: boolean | undefined;
}): void {
  const budgetPlan = readEditableBudgetPlan(opened.budgetPlan);
  // For bills or a missing budget the id is `undefined`, so no item is found and the function
  // returns without opening the editor.
  const id = opened.budgetItem === 'bills' ? undefined : opened.budgetItem?.id;
  const budgetItem = budgetPlan?.budgetItems.find((item) => item.id === id);
  if (!budgetPlan || !budgetItem) return;
  navigateToEditCategoryBudgetItem({
    budgetPlan,
    budgetItem,
    source: AddEditCategoryBudgetSource.CategoryScreen,
    isSavingsInBudgetsBudget: opened.isSavingsInBudgetsBudget,
  });
}

export function useBudgetCardProps({
  budgetPlan,
  budgetItemToShow,
  timePeriod,
  categoryScreenFilterSort: { dates },
}: ShownRange & { budgetPlan: Plan; budgetItemToShow: ShownBudget }) {
  const { budgetAmount, amountSpent } = getBudgetAndAmountSpent({
    budgetItem: budgetItemToShow,
    budgetPlan,
  });
  // The end date from the filters goes along with the period, because a custom range can end
  // before the month does.
  return {
    contentProps: {
      isPastInterval: isPastRange(timePeriod, dates?.to),
      budgetAmount,
      amountSpent,
    },
    leftForSpendProps: getLeftForSpend({ timePeriod, budgetAmount, spentAmount: amountSpent }),
  };
}

export function useBudgetCard({
  budgetItem,
  ...shown
}: ShownRange & { budgetPlan: Plan; budgetItem: ShownBudget }) {
  const props = useBudgetCardProps({ ...shown, budgetItemToShow: budgetItem });
  return {
    budgetCardProps: { budgetItemToShow: budgetItem, ...props },
    // The savings flag is passed in at the press, while the plan and the budget come from the
    // current render.
    openEditBudgetSheet: (isSavingsInBudgetsBudget?: boolean) =>
      handleOpenEditBudgetSheet({
        budgetPlan: shown.budgetPlan,
        budgetItem,
        isSavingsInBudgetsBudget,
      }),
  };
}
