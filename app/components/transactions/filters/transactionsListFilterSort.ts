import { createStore } from '~/state/stores/createStore';
import { initializeEmptyTransactionListFilters } from './initializeEmptyTransactionListFilters';
import type { FilterCopy, FormArea, TransactionListFilters } from './TransactionListFilters';

type Area = Readonly<Record<FilterCopy, TransactionListFilters>>;

const createArea = (): Area => ({
  temporary: initializeEmptyTransactionListFilters(),
  applied: initializeEmptyTransactionListFilters(),
  reset: initializeEmptyTransactionListFilters(),
});

/** The filters of every list that has them. What someone searches for stays out of the logs. */
export const transactionsListFilterSort = createStore<Readonly<Record<FormArea, Area>>>(
  {
    id: 'transactionsListFilterSort',
    persistToDeviceStorage: false,
    redactFromLogging: ['transactionDetails', 'categoryScreen'],
  },
  () => ({ transactionDetails: createArea(), categoryScreen: createArea() }),
);
