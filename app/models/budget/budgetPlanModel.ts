/*
 * Models a month’s budget and keeps its parts in balance when one of them changes. Category edits
 * go through `withItem`, which takes the difference from “everything else” or returns it there.
 * For plans with a savings target, a second step recalculates that target as income minus all
 * spending. The `BaseBudgetPlan` functions leave `savingTarget` as it was, so such plans need the
 * functions that also rebalance.
 */
import { getMoney } from '~/utilities/money/getMoney';

export interface BudgetItem {
  categoryId: string;
  targetAmount: number;
}

/**
 * An editable copy of a month’s budget plan, in whole cents. The functions below return a changed
 * copy instead of modifying it.
 */
export interface BaseBudgetPlan {
  budgetPlanId: string;
  earningTarget: number;
  billsAndUtilitiesTarget: number;
  everythingElseTarget: number;
  /**
   * Keyed by `categoryId`, which must match the id inside the item, because edits look items up
   * and replace them by this key.
   */
  budgetItems: Record<string, BudgetItem>;
}

export interface SavingsTargetBudgetPlan extends BaseBudgetPlan {
  savingTarget: number;
}

export type BudgetModel = BaseBudgetPlan | SavingsTargetBudgetPlan;

/**
 * Accepts the items as a list or as a record, so an existing plan can be passed in again.
 */
type PlanFields = Omit<BaseBudgetPlan, 'budgetItems'> & {
  budgetItems: readonly BudgetItem[] | Record<string, BudgetItem>;
};

interface SetItem<Plan> {
  budget: Plan;
  /**
   * `targetAmount` is the new amount itself, not a difference.
   */
  budgetItem: BudgetItem;
}

interface UpdateItem<Plan> {
  budget: Plan;
  /**
   * `deltaAmount` is added to the current amount and may be negative.
   */
  budgetItemDelta: { categoryId: string; deltaAmount: number };
}

interface SetAmount<Plan> {
  budget: Plan;
  newAmount: number;
}

/**
 * Applied to amounts that come from outside, so that the plan holds whole cents. The tests expect
 * 25.7 to become 25.
 */
const cents = (fromNumber: number): number => getMoney({ fromNumber });

/** A target of 0 also counts as a target. */
export const hasSavingTarget = (plan: BudgetModel): plan is SavingsTargetBudgetPlan =>
  'savingTarget' in plan && plan.savingTarget != null;

/**
 * Builds the record anew from the ids inside the items. If two items share an id, the last one
 * wins. Copies only the base fields, so a `savingTarget` in the input is dropped.
 */
export const getBaseBudgetPlan = (fields: PlanFields): BaseBudgetPlan => ({
  budgetPlanId: fields.budgetPlanId,
  earningTarget: cents(fields.earningTarget),
  billsAndUtilitiesTarget: cents(fields.billsAndUtilitiesTarget),
  everythingElseTarget: cents(fields.everythingElseTarget),
  budgetItems: Object.fromEntries(
    Object.values<BudgetItem>(fields.budgetItems).map(({ categoryId, targetAmount }) => [
      categoryId,
      { categoryId, targetAmount: cents(targetAmount) },
    ]),
  ),
});

export const getBudgetPlanWithSavingTarget = (
  fields: PlanFields & { savingTarget: number },
): SavingsTargetBudgetPlan => ({
  ...getBaseBudgetPlan(fields),
  savingTarget: cents(fields.savingTarget),
});

export const sumOfBudgetItems = ({ budgetItems }: BaseBudgetPlan): number =>
  Object.values(budgetItems).reduce((sum, item) => sum + item.targetAmount, 0);

/**
 * Leaves savings out, because they are what remains of the income after this sum.
 */
export const sumOfAllSpending = (plan: BaseBudgetPlan): number =>
  sumOfBudgetItems(plan) + plan.billsAndUtilitiesTarget + plan.everythingElseTarget;

/**
 * Ignores a stored `savingTarget`. The result is negative if the plan spends more than the income:
 * 500 - 520 gives -20.
 */
export const calculateSavingsTarget = (plan: BaseBudgetPlan): number =>
  plan.earningTarget - sumOfAllSpending(plan);

/** Use this name for a plan without a savings target, where the result is only a projection. */
export const getLeftForSavingsAmount = calculateSavingsTarget;

/**
 * Replaces an existing target. A plan without one gains it here, and `hasSavingTarget` then
 * returns true, so plans that should stay without a target must not pass through.
 */
export const rebalanceSavingsTarget = (plan: BaseBudgetPlan): SavingsTargetBudgetPlan => ({
  ...plan,
  savingTarget: calculateSavingsTarget(plan),
});

/**
 * A negative amount becomes 0. The change is not balanced here, so total spending changes with it.
 */
export const setEverythingElseTargetBaseBudgetPlan = <Plan extends BaseBudgetPlan>({
  budget,
  newAmount,
}: SetAmount<Plan>): Plan => ({ ...budget, everythingElseTarget: Math.max(cents(newAmount), 0) });

export const updateEverythingElseTargetBaseBudgetPlan = <Plan extends BaseBudgetPlan>({
  budget,
  deltaAmount,
}: {
  budget: Plan;
  deltaAmount: number;
}): Plan =>
  setEverythingElseTargetBaseBudgetPlan({
    budget,
    newAmount: budget.everythingElseTarget + deltaAmount,
  });

/**
 * Sets the budget of one category. Balances the change with the “everything else” budget, so total
 * spending stays the same if possible.
 */
function withItem<Plan extends BaseBudgetPlan>(budget: Plan, item: BudgetItem): Plan {
  // Holds the new item but still the old “everything else” amount, so the two sums below differ by
  // exactly the change to the item. Raising dining from 30 to 50 gives 430 - 450 = -20, and
  // “everything else” falls from 150 to 130. If it cannot cover the change, it stops at 0 and
  // total spending rises.
  const changed = { ...budget, budgetItems: { ...budget.budgetItems, [item.categoryId]: item } };
  return updateEverythingElseTargetBaseBudgetPlan({
    budget: changed,
    deltaAmount: sumOfAllSpending(budget) - sumOfAllSpending(changed),
  });
}

/**
 * Raises a negative amount to 0 before balancing. Otherwise, setting dining from 30 to -5 would
 * return 35 to “everything else” instead of 30.
 */
export const setBudgetItemTargetBaseBudgetPlan = <Plan extends BaseBudgetPlan>({
  budget,
  budgetItem,
}: SetItem<Plan>): Plan =>
  withItem(budget, { ...budgetItem, targetAmount: Math.max(cents(budgetItem.targetAmount), 0) });

export function updateBudgetItemTargetBaseBudgetPlan<Plan extends BaseBudgetPlan>({
  budget,
  budgetItemDelta: { categoryId, deltaAmount },
}: UpdateItem<Plan>): Plan {
  // A category without a budget counts as 0, so the difference becomes its amount. A negative
  // difference then creates an item of 0 and leaves the other amounts alone.
  const item = budget.budgetItems[categoryId];
  return item
    ? withItem(budget, { ...item, targetAmount: cents(item.targetAmount + deltaAmount) })
    : setBudgetItemTargetBaseBudgetPlan({
        budget,
        budgetItem: { categoryId, targetAmount: deltaAmount },
      });
}

/**
 * Rebalancing must come second, because it reads the new “everything else” amount. In a balanced
 * plan, the savings change only if “everything else” could not absorb the whole edit.
 */
export const setBudgetItemTargetForSavingsTargetBudgetPlan = (
  change: SetItem<SavingsTargetBudgetPlan>,
) => rebalanceSavingsTarget(setBudgetItemTargetBaseBudgetPlan(change));

export const updateBudgetItemTargetForSavingsTargetBudgetPlan = (
  change: UpdateItem<SavingsTargetBudgetPlan>,
) => rebalanceSavingsTarget(updateBudgetItemTargetBaseBudgetPlan(change));

/**
 * No other budget absorbs this change, so the savings take all of it: raising “everything else”
 * from 150 to 200 lowers savings from 70 to 20.
 */
export const setEverythingElseTarget = (change: SetAmount<SavingsTargetBudgetPlan>) =>
  rebalanceSavingsTarget(setEverythingElseTargetBaseBudgetPlan(change));

/** Returns the savings target. Without one, returns the income that the plan does not spend. */
export const getPlannedSavings = (plan: BudgetModel): number =>
  hasSavingTarget(plan) ? plan.savingTarget : getLeftForSavingsAmount(plan);
