/*
 * Saves the finished budget: it first categorizes the selected deposits as income, then stores the
 * plan, then reports it to analytics. An error in any of these steps ends in one place, which
 * shows a toast and logs it. Deleted deposits are the exception: they are left out and the save
 * goes on.
 */
import { CombinedError } from '@urql/core';
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import {
  checkedOf,
  isNoIncomeYet,
  type RecentIncomeTransaction,
  type Records,
} from '~/models/budget/workflowRecords';
import { saveBudgetPlanAndUpdateSubscriptionCategories } from '~/mutations/budget/saveBudgetPlanAndUpdateSubscriptionCategories';
import { setTransactionsCategory } from '~/mutations/transactions/setTransactionsCategory';
import { logger } from '~/utilities/logger/logger';
import type { CreatedBudget } from './useBudgetActivationEventTracking';

/**
 * onBeginSave and onEndSave enclose each attempt, whether it succeeds or fails.
 * onContinueAfterSaveBudgetPlan follows onEndSave, and only on success.
 */
export interface SaveCallbacks {
  onBeginSave: () => void;
  onEndSave: () => void;
  onContinueAfterSaveBudgetPlan: () => void;
}

interface Save extends SaveCallbacks {
  transactionCategories: readonly { id: string; iconKey: string }[] | undefined;
  incomeTransactions: Records<RecentIncomeTransaction>;
  budgetCreatedEvent: (budget: CreatedBudget) => void;
  selectedSubscriptionIds: string[];
  deselectedBillsAndUtilities: string[];
  incomeAmount: number;
  billsAmount: number;
  savingsTargetCents: number | null;
  entryPoint: string | undefined;
  userId: string | number | null;
}

/**
 * True only if the service rejected the transaction ids themselves. A network failure, for
 * example, gives false.
 */
const namesTransactions = (error: unknown): boolean =>
  error instanceof CombinedError &&
  Boolean(parseGraphQLError(error)?.fieldErrors?.['transactionNodeIds']);

/**
 * Sets the category of the transactions. A deleted transaction makes the request fail, so each half
 * of the list is then sent separately.
 */
async function categorizeTransactions(
  ids: string[],
  transactionCategoryNodeId: string,
): Promise<void> {
  if (ids.length === 0) return;
  try {
    await setTransactionsCategory({ transactionNodeIds: ids, transactionCategoryNodeId });
  } catch (error) {
    // Other errors must reach the caller. Splitting on them would repeat the request for ever
    // smaller lists and finally ignore the failure.
    if (!namesTransactions(error)) throw error;
    // A single rejected id is the culprit, so it is dropped and the remaining ones can go on.
    if (ids.length === 1) return;
    // From two ids up, both halves are non-empty and shorter than the list, so the recursion ends.
    // Three ids become two and one.
    const middle = Math.ceil(ids.length / 2);
    await categorizeTransactions(ids.slice(0, middle), transactionCategoryNodeId);
    await categorizeTransactions(ids.slice(middle), transactionCategoryNodeId);
  }
}

/**
 * Categorizes the selected deposits as income if they are not income yet. Deselected income keeps
 * its category, because it is only excluded from the plan.
 */
async function categorizeIncome(save: Save): Promise<void> {
  const category = save.transactionCategories?.find(({ iconKey }) => iconKey === 'income');
  // Without an income category the deposits are skipped, and the plan is still saved.
  if (!category) return;
  const missing = checkedOf(save.incomeTransactions).filter(isNoIncomeYet);
  await categorizeTransactions(
    missing.map(({ id }) => id),
    category.id,
  );
}

async function savePlan(save: Save): Promise<void> {
  const { savingsTargetCents, userId } = save;
  // Rounds down to whole cents, so 500,000.5 becomes 500,000. The mutation and the analytics event
  // use the same rounded values.
  const [monthlyIncome, monthlyBills] = [
    Math.floor(save.incomeAmount),
    Math.floor(save.billsAmount),
  ];

  // Runs before the plan is stored, so an error here leaves the plan unsaved. If the plan fails
  // afterwards, the categories stay set and a retry sends them again.
  await categorizeIncome(save);
  // Without a savings target, the savings_target field is left out altogether instead of being
  // sent as null.
  const { data } = await saveBudgetPlanAndUpdateSubscriptionCategories({
    subscriptionIdsBillsAndUtilities: save.selectedSubscriptionIds,
    subscriptionIdsUncategorized: save.deselectedBillsAndUtilities,
    custom_income: monthlyIncome,
    custom_bills: monthlyBills,
    month: startOfMonthsAgo(0).toISODate(),
    ...(savingsTargetCents !== null && { savings_target: savingsTargetCents }),
  });
  const plan = data?.saveBudgetPlanAndUpdateSubscriptionCategories?.budgetPlan;
  // An answer without a plan counts as a failure even if nothing was thrown, so the user doesn't
  // move on.
  if (!plan) throw new Error('The answer holds no plan');

  save.budgetCreatedEvent({
    budgetPlanId: plan.id,
    monthlyIncome,
    monthlyBills,
    monthlySavingsTarget: savingsTargetCents,
    isRefresh: true,
    entryPoint: save.entryPoint,
  });
  if (userId !== null) setUserTraits(userId, { budget_savings_target: savingsTargetCents });
}

/**
 * Returns a function that saves the plan. If saving fails, the user stays on the same screen and
 * can try again.
 */
export const getSaveBudgetPlan = (save: Save) => async (): Promise<void> => {
  save.onBeginSave();
  try {
    await savePlan(save);
  } catch (error) {
    trackEvent('BudgetActivation Error Saving Budget Plan', { is_error: true });
    Toast.show({
      variant: 'warning',
      title: 'Error saving budget plan',
      description: 'There was an error saving budget plan',
    });
    logger.error('Save budget plan failure', { error });
    // The finally block still runs after this return, but the continue callback below is skipped.
    return;
  } finally {
    save.onEndSave();
  }
  save.onContinueAfterSaveBudgetPlan();
};
