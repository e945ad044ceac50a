/*
 * Marks cached savings data as stale after a mutation, and chooses how much by what the mutation
 * can change: money and transactions, or only the goals and the plan.
 */
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

/**
 * Covers both groups of `planChanged` and adds the account, the transaction lists and the sums by
 * category.
 */
const moneyMoved = stale(
  'financialGoals',
  'savingsPlan',
  'account',
  'transactionList',
  'transactionCategory',
  'transactionAggregations',
);
const planChanged = stale('financialGoals', 'savingsPlan');

export const savingsInvalidations: MutationUpdaters = {
  depositToSavingsPlan: moneyMoved,
  withdrawFromSavingsPlan: moneyMoved,
  createSavingsGoal: moneyMoved,
  completeSavingsGoalSetUp: moneyMoved,
  createHYSA: moneyMoved,
  tryCloseFinancialGoalAndSubmitSurvey: moneyMoved,
  deleteFinancialGoal: moneyMoved,
  closeSavingsPlan: moneyMoved,
  debugSyncCoreproTransactions: moneyMoved,
  editFinancialGoal: planChanged,
  pauseAllFinancialGoals: planChanged,
  createIncompleteSetupGoals: stale('financialGoals'),
  setFinancialGoalUserInfo: stale('financialGoals'),
};
