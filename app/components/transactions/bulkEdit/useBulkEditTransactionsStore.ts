import { createStore } from '~/state/stores/createStore';
import type { BulkEditTransaction } from './BulkEditTransaction';

/** Keeps the order in which the transactions were selected. */
export type SelectedTransactions = ReadonlyMap<string, BulkEditTransaction>;

interface BulkEditState {
  isInBulkEditMode: boolean;
  selectedTransactions: SelectedTransactions;
  /** "search" or "filters" while the list is empty because of them. */
  emptyTransactionsReason: string | null;
  /** The one toggled last, whether it is selected now or not. */
  justSelectedTransactionId: string | null;
}

/** The editing of several transactions at once. */
export const useBulkEditTransactionsStore = createStore<BulkEditState>(
  {
    id: 'bulkEditTransactions',
    persistToDeviceStorage: false,
    redactFromLogging: ['selectedTransactions'],
  },
  () => ({
    isInBulkEditMode: false,
    selectedTransactions: new Map(),
    emptyTransactionsReason: null,
    justSelectedTransactionId: null,
  }),
);

const { setState, getInitialState } = useBulkEditTransactionsStore;

type SelectionUpdate = (selected: SelectedTransactions) => SelectedTransactions;

export const setIsInBulkEditMode = (isInBulkEditMode: boolean): void =>
  setState({ isInBulkEditMode });

export const setSelectedTransactions = (next: SelectedTransactions | SelectionUpdate): void =>
  setState(({ selectedTransactions }) => ({
    selectedTransactions: typeof next === 'function' ? next(selectedTransactions) : next,
  }));

export const setEmptyTransactionsReason = (emptyTransactionsReason: string | null): void =>
  setState({ emptyTransactionsReason });

export const setJustSelectedTransactionId = (justSelectedTransactionId: string | null): void =>
  setState({ justSelectedTransactionId });

export const resetAllBulkEdit = (): void => setState(getInitialState(), true);
