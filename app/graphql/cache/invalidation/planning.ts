import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetType } from './forgetType';
import { runAll } from './runAll';

/** For mutations that move transactions and charges to other categories. */
const recategorized = runAll(
  stale(
    'budget',
    'spendLimit',
    'subscription',
    'transactionList',
    'transactionCategory',
    'transactionAggregations',
    'income',
  ),
  forgetType('Transaction'),
  forgetType('Subscription'),
);

export const planningInvalidations: MutationUpdaters = {
  editBudgetPlan: stale('budget', 'spendLimit'),
  editBudgetItem: stale('budget', 'spendLimit'),
  addBudgetItemForBudgetPlan: stale('budget', 'spendLimit'),
  deleteBudgetItem: stale('budget', 'spendLimit'),
  resetBudgetPlanDefault: stale('budget', 'spendLimit'),
  saveBudgetPlanAndUpdateSubscriptionCategories: recategorized,
  submitManualIncomeRules: recategorized,
  createDebtPaydownPlan: stale('debtPaydownPlan'),
  updateDebtPaydownPlan: stale('debtPaydownPlan'),
  deleteDebtPaydownPlan: stale('debtPaydownPlan'),
  setSpendLimit: stale('spendLimit'),
  setSpendProjectionEnabled: stale('spendLimit'),
  // Marks the spending limit as stale, because its default is the user's income, which is one of
  // the attributes.
  updateUserAttributes: stale('spendLimit'),
  addWatchListItem: stale('watchList'),
  deleteWatchListItem: stale('watchList'),
  setWatchListItems: stale('watchList'),
  reorderWatchListItems: stale('watchList'),
};
