import { createStore } from '~/state/stores/createStore';
import type { BulkEditTransaction } from './BulkEditTransaction';

/** The selected transactions by id, in the order in which the user selected them. */
export type SelectedTransactions = ReadonlyMap<string, BulkEditTransaction>;

interface BulkEditState {
  isInBulkEditMode: boolean;
  selectedTransactions: SelectedTransactions;
  /**
   * The reason why the transaction list is empty: "search" or "filters". Null if the list is not
   * empty, or if there is another reason.
   */
  emptyTransactionsReason: string | null;
  /** The transaction that the user selected or deselected last. */
  justSelectedTransactionId: string | null;
}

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
