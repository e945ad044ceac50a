/*
 * Handles the mutations that change a household's budget. Each one does its work inside
 * `changeBudget`: it finds the plan, refuses a month that is over, validates the amounts, writes,
 * and reads the plan again for the answer. The savings target itself isn't passed on for storage.
 * Plans hold only `has_savings_target` and `everything_else`, so a new target is turned into an
 * amount for everything else.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { startOfMonth } from '../../support/days.ts';
import { requireCents, requireDay } from '../../validation.ts';
import { canCreateBudget, categories } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { setCategory, write } from '../recurring/changes.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import { BILLS } from './actuals.ts';
import {
  changeBudget,
  earliestOpenMonth,
  findItem,
  findPlan,
  insertPlan,
  latestOpenMonth,
  MAX_BUDGET_AMOUNT,
  monthsBudgetedBefore,
  planOf,
  planOfItem,
  type PlanRow,
  restAfterSaving,
  writeItem,
  writePlan,
} from './plans.ts';

type Given = number | null | undefined;

const readAmount = (field: string, value: number) =>
  requireCents(field, value, { min: 0, max: MAX_BUDGET_AMOUNT });

/**
 * Turns a missing value and an explicit null into null, but keeps 0, which is a valid amount.
 */
const readOptional = (field: string, value: Given) =>
  value == null ? null : readAmount(field, value);

/**
 * Sets no minimum of its own, unlike `readAmount`, because savings can be negative when the plan
 * spends more than the income.
 */
const readTarget = (value: Given) =>
  value == null ? null : requireCents('savings_target', value, { max: MAX_BUDGET_AMOUNT });

/**
 * Months are ISO dates, so comparing them as strings also compares them in time. `field` names the
 * input that the refusal refers to.
 */
function requireOpen(context: ServiceContext, found: PlanRow | null, field: string): PlanRow {
  const plan = requireFound(found, field);
  return plan.month < earliestOpenMonth(context) ? refuse(field, 'This month is over') : plan;
}

/**
 * Sets a category’s budget. Also changes `everything_else`, so that the total stays the same if
 * possible.
 */
function setItem(context: ServiceContext, plan: PlanRow, category: string, wanted: number) {
  const amount = readAmount('amount', wanted);
  // A category without a budget counts as 0, so adding and editing share the same calculation.
  // Sending the same amount twice changes nothing the second time.
  const before = plan.items.find((item) => item.category_id === category)?.amount ?? 0;
  // With 100 left for everything else, a new budget of 250 gives max(0, 100 + 0 - 250) = 0. The
  // total then grows by the 150 that couldn't be taken from it.
  writePlan(context, {
    ...plan,
    everything_else: Math.max(0, plan.everything_else + before - amount),
  });
  const id = writeItem(context, plan.id, category, amount);
  return { budgetItem: findItem(context, id), budgetPlan: findPlan(context, plan.id) };
}

/**
 * Reads the plan inside `changeBudget` and passes it to `work`, which must return a complete row
 * and not just the changed columns.
 */
function changePlan(context: ServiceContext, id: string, work: (plan: PlanRow) => PlanRow) {
  return changeBudget(context, () => {
    writePlan(context, work(requireOpen(context, findPlan(context, id), 'budgetPlanId')));
    return { budgetPlan: findPlan(context, id) };
  });
}

const editBudgetPlan: MutationResolvers['editBudgetPlan'] = (_, { input }, context) =>
  changePlan(context, input.budgetPlanId, (before) => {
    // Null means that no target was sent. The stored flag and `everything_else` then stay as they
    // are, so changing only the income or the bills changes the savings.
    const target = readTarget(input.savings_target);
    const plan = {
      ...before,
      custom_income: readOptional('custom_income', input.custom_income) ?? before.custom_income,
      custom_bills: readOptional('custom_bills', input.custom_bills) ?? before.custom_bills,
      has_savings_target: target === null ? before.has_savings_target : 1,
    };
    // The savings target decides `everything_else`, unless the input also contains
    // `everything_else_amount`. In that case, the target is calculated from that amount.
    const rest = target === null ? plan.everything_else : restAfterSaving(plan, target);
    // An amount of 0 also wins over the target, because `??` falls back only on null.
    const given = readOptional('everything_else_amount', input.everything_else_amount);
    return { ...plan, everything_else: given ?? rest };
  });

const deleteBudgetItem: MutationResolvers['deleteBudgetItem'] = (_, { input }, context) =>
  changeBudget(context, () => {
    const { db } = context;
    const householdId = requireHousehold(context);
    const id = input.budgetItemId;
    // Remembers deleted items by user, so that a repeated request succeeds instead of failing on
    // an item that is gone. Such an answer has no `budgetPlan`.
    const done = db.prepare('SELECT 1 FROM deleted_budget_items WHERE id = ? AND user_id = ?');
    if (done.get(id, householdId)) return { deletedId: id };
    const plan = requireOpen(context, planOfItem(context, id), 'budgetItemId');
    db.prepare('DELETE FROM budget_items WHERE id = ?').run(id);
    db.prepare('INSERT INTO deleted_budget_items VALUES (?, ?)').run(id, householdId);
    return { deletedId: id, budgetPlan: findPlan(context, plan.id) };
  });

/**
 * Moves bills into or out of the category "Bills & Utilities". Payments in months that already had
 * a budget keep their category, so that the figures of these months do not change.
 */
function categorizeBills(
  context: ServiceContext,
  month: string,
  ticked: string[],
  unticked: string[],
): void {
  // Passed to both `setCategory` calls, so that they can leave the payments of these months alone.
  const closedMonths = monthsBudgetedBefore(context, month);
  const read = (field: string) => (id: string) =>
    requireFound(findSubscription(context, id), field);
  for (const row of unticked.map(read('subscriptionIdsUncategorized'))) {
    // A bill in another category has nothing to move out of, so it keeps that category.
    if (row.category_id !== BILLS) continue;
    // Clears the mark for a category chosen by the user. Otherwise the loop below would skip this
    // bill when the user ticks it again in a later save.
    write(context, row, { is_filed_by_user: 0 });
    setCategory(context, row, categoryId('other'), { closedMonths, from: BILLS });
  }
  for (const row of ticked.map(read('subscriptionIdsBillsAndUtilities'))) {
    // A category that the user chose for a bill takes precedence over the tick. The mark alone
    // isn't enough: a bill without a category is still moved.
    if (!row.is_filed_by_user || !row.category_id)
      setCategory(context, row, BILLS, { closedMonths });
  }
}

const save: MutationResolvers['saveBudgetPlanAndUpdateSubscriptionCategories'] = (
  _,
  { input },
  context,
) =>
  changeBudget(context, () => {
    // Accepts any day and reduces it to the first of its month, the form in which plans are looked
    // up.
    const month = startOfMonth(requireDay('month', input.month));
    if (month < earliestOpenMonth(context) || month > latestOpenMonth(context)) {
      refuse('month', 'Must be the current month');
    }
    const target = readTarget(input.savings_target);
    const figures = {
      custom_income: readAmount('custom_income', input.custom_income),
      custom_bills: readAmount('custom_bills', input.custom_bills),
      has_savings_target: Number(target !== null),
      everything_else: 0,
    };
    // Saving again updates the existing plan, so its id and its category budgets survive. The 0 in
    // `figures` is only a placeholder until the next write.
    const found = planOf(context, month) ?? insertPlan(context, month, { ...figures, items: [] });
    const plan = { ...found, ...figures };
    // Needs the items of `plan`, because category budgets reduce what is left. Without a target,
    // everything that remains goes to `everything_else`.
    writePlan(context, { ...plan, everything_else: restAfterSaving(plan, target ?? 0) });
    // Runs after the plan is written, so an unknown bill id is refused late and `changeBudget` has
    // to undo the plan as well.
    categorizeBills(
      context,
      month,
      input.subscriptionIdsBillsAndUtilities,
      input.subscriptionIdsUncategorized,
    );
    return { budgetPlan: findPlan(context, plan.id) };
  });

const resolvers: Resolvers = {
  Mutation: {
    editBudgetPlan,
    deleteBudgetItem,
    saveBudgetPlanAndUpdateSubscriptionCategories: save,
    addBudgetItemForBudgetPlan: (_, { input }, context) =>
      changeBudget(context, () => {
        const field = 'transactionCategoryId';
        const plan = requireOpen(context, findPlan(context, input.budgetPlanId), 'budgetPlanId');
        // Looks only among the categories of this context, so an unknown id is refused before
        // anything is written.
        const category = requireFound(categories(context).get(input[field]), field);
        if (!canCreateBudget(category)) refuse(field, 'This category can’t have a budget');
        return setItem(context, plan, category.id, input.amount);
      }),
    editBudgetItem: (_, { input: { budgetItemId: id, amount } }, context) =>
      changeBudget(context, () => {
        const plan = requireOpen(context, planOfItem(context, id), 'budgetItemId');
        // The item must exist at this point, because `requireOpen` has already refused an id
        // without a plan.
        return setItem(context, plan, findItem(context, id)!.category_id, amount);
      }),
    // Spreading a false or missing flag adds nothing, so only the requested columns are reset.
    // `everything_else` keeps its amount in each case.
    resetBudgetPlanDefault: (_, { input }, context) =>
      changePlan(context, input.budgetPlanId, (plan) => ({
        ...plan,
        ...(input.custom_income && { custom_income: null }),
        ...(input.custom_bills && { custom_bills: null }),
        ...(input.custom_savings && { has_savings_target: 0 }),
      })),
  },
};

export default resolvers;
