/*
 * Predicts the figures of a budget after an edit to one item or to the whole plan. The item edit
 * needs only its input. The plan edit takes the figures that the input omits from the cache, so
 * that a change to one of them does not blank the others.
 */
import type { EditBudgetItemInput, EditBudgetPlanInput } from '../../schema.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

export const editBudgetItem: OptimisticResult<EditBudgetItemInput> = ({ input }) => ({
  __typename: 'EditBudgetItemPayload',
  budgetItem: { __typename: 'BudgetItem', id: input.budgetItemId, amount: input.amount },
});

/**
 * The fallbacks use `??`, so an amount of 0 in the input counts as a choice and does not bring
 * back the cached amount.
 */
export const editBudgetPlan: OptimisticResult<EditBudgetPlanInput> = ({ input }, cache) => {
  const plan = `BudgetPlan:${input.budgetPlanId}`;
  // Follows the plan's link to an item, then reads a field of that item. If the link is not
  // cached, the result is null.
  const readItem = (item: string, field: string): unknown =>
    readCached(cache, readCached(cache, plan, item), field);
  return {
    __typename: 'EditBudgetPlanPayload',
    budgetPlan: {
      __typename: 'BudgetPlan',
      id: input.budgetPlanId,
      savings_target: input.savings_target ?? readCached(cache, plan, 'savings_target'),
      earningsBudgetItem: {
        __typename: 'EarningsBudgetItem',
        targetAmount: input.custom_income ?? readItem('earningsBudgetItem', 'targetAmount'),
      },
      billsAndUtilitiesBudgetItem: {
        __typename: 'BillsAndUtilitiesBudgetItem',
        // If the user has set no amount for bills, the plan uses the expected bills.
        targetAmount:
          input.custom_bills ??
          readCached(cache, plan, 'custom_bills') ??
          readCached(cache, plan, 'expected_bills'),
      },
      everythingElseBudgetItem: {
        __typename: 'EverythingElseBudgetItem',
        amount: input.everything_else_amount ?? readItem('everythingElseBudgetItem', 'amount'),
      },
    },
  };
};
