import { DateTime } from 'luxon';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import type { CategoryViewer } from './useCategoryScreenV2Graphql';

type Viewer = Pick<CategoryViewer, 'billsUtilitiesTransactionCategory' | 'budgetPlan'>;

const isBills = (viewer: Viewer, id: string) => viewer.billsUtilitiesTransactionCategory?.id === id;

/**
 * Returns whether the category can have a budget. Bills can, although their `canCreateBudget` is
 * false, because the plan has a separate amount for them.
 */
export const getBudgetsEnabled = (
  viewer: Viewer,
  category: { id: string; canCreateBudget: boolean },
): boolean => category.canCreateBudget || isBills(viewer, category.id);

export function getExistingBudget(viewer: Viewer, transactionCategoryId: string) {
  const { budgetPlan } = viewer;
  if (isBills(viewer, transactionCategoryId) && isBudgetSetUp(budgetPlan)) return 'bills';
  return (
    budgetPlan?.budgetItems.find((item) => item.transactionCategory.id === transactionCategoryId) ??
    null
  );
}

/** Returns the category's budget in cents, or 0 if there is none. */
export function getBudgetAmountOf(viewer: Viewer, transactionCategoryId: string): number {
  const budget = getExistingBudget(viewer, transactionCategoryId);
  return (
    (budget === 'bills'
      ? viewer.budgetPlan?.billsAndUtilitiesBudgetItem?.targetAmount
      : budget?.amount) ?? 0
  );
}

/** A past month can show its budget, but cannot get a new one. */
export function getShouldShowBudgets(
  month: TimePeriod | null,
  budgetsEnabled: boolean,
  hasBudget: boolean,
) {
  if (!month || !budgetsEnabled) return 'none';
  if (hasBudget) return 'view';
  return month.interval.end > DateTime.now() ? 'create' : 'none';
}
