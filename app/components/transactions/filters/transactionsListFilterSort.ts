import { createStore } from '~/state/stores/createStore';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';

type Area = Readonly<Record<FilterCopy, TransactionListFilters>>;

const createArea = (): Area => ({
  temporary: initializeEmptyTransactionListFilters(),
  applied: initializeEmptyTransactionListFilters(),
  reset: initializeEmptyTransactionListFilters(),
});

/**
 * The filters of all transaction lists. They are left out of the logs, because they contain the
 * user's search texts.
 */
export const transactionsListFilterSort = createStore<Readonly<Record<FormArea, Area>>>(
  {
    id: 'transactionsListFilterSort',
    persistToDeviceStorage: false,
    redactFromLogging: ['transactionDetails', 'categoryScreen'],
  },
  () => ({ transactionDetails: createArea(), categoryScreen: createArea() }),
);
