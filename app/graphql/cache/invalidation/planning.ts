import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const planningInvalidations: MutationUpdaters = {
  editBudgetPlan: stale('budget', 'spendLimit'),
  editBudgetItem: stale('budget', 'spendLimit'),
  setSpendLimit: stale('spendLimit'),
  setSpendProjectionEnabled: stale('spendLimit'),
  editFinancialGoal: stale('financialGoals'),
  setFinancialGoalUserInfo: stale('financialGoals'),
  addWatchListItem: stale('watchList'),
  deleteWatchListItem: stale('watchList'),
  setWatchListItems: stale('watchList'),
  reorderWatchListItems: stale('watchList'),
};
