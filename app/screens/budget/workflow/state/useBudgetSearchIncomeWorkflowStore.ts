/*
 * Keeps searched income transactions in memory only and out of the logs. The reset works outside
 * of components, so the reset of the whole workflow can call it.
 */
import type { RecentIncomeTransaction, Records } from '~/models/budget/workflowRecords';
import { createStore } from '~/state/stores/createStore';

interface SearchModel {
  searchTransactions: Records<RecentIncomeTransaction>;
}

export const useBudgetSearchIncomeWorkflowStore = createStore<SearchModel>(
  {
    id: 'budgetSearchIncomeWorkflow',
    persistToDeviceStorage: false,
    redactFromLogging: ['searchTransactions'],
  },
  () => ({ searchTransactions: {} }),
);

export const resetBudgetSearchIncomeWorkflow = (): void =>
  useBudgetSearchIncomeWorkflowStore.setState({ searchTransactions: {} });
