/*
 * Keeps the deposits found by searching, with their ticks, in a store of their own until the user
 * saves. Each new result is merged into that store and decides what is visible, while toggling
 * changes a single record. Saving passes the ticked records to the income state, including those
 * that a later search has hidden.
 */
import { useLayoutEffect } from 'react';
import {
  addNewRecordsToDict,
  checkedOf,
  makeTransactionsOnlyVisible,
  type RecentIncomeTransaction,
  toggleCheckedStateOfWorkflowRecordInDict,
} from '~/models/budget/workflowRecords';
import { useBudgetSearchIncomeWorkflowStore as useSearchStore } from '../state/useBudgetSearchIncomeWorkflowStore';
import { useBudgetWorkflowEventTracking } from '../state/useBudgetWorkflowEventTracking';
import { useBudgetWorkflowIncomeState } from '../state/workflowState';

/**
 * Shows the given search results and hides all others. Deposits that the user has selected stay
 * selected, even while hidden.
 */
const setVisibleTransactions = (records: readonly RecentIncomeTransaction[]): void =>
  useSearchStore.setState(({ searchTransactions }) => ({
    searchTransactions: makeTransactionsOnlyVisible(
      addNewRecordsToDict(searchTransactions, records),
      records,
    ),
  }));

export function useSyncSearchTransactionToState(
  transactions: readonly RecentIncomeTransaction[],
): void {
  // A layout effect updates the store before the screen is painted, so the rows of the previous
  // search don't flash up. It runs again whenever the array is a new object, so callers must
  // memoize it.
  useLayoutEffect(() => setVisibleTransactions(transactions), [transactions]);
}

export function useBudgetWorkflowSearchState() {
  const searchTransactions = useSearchStore((state) => state.searchTransactions);
  const { addTransactions } = useBudgetWorkflowIncomeState();
  const { dispatch } = useBudgetWorkflowEventTracking();

  return {
    searchTransactions,
    toggleTransaction: (id: string): void => {
      // Looks at the tick before the toggle: a selected deposit sends "dec", an unselected one
      // "inc".
      dispatch({
        type: `${searchTransactions[id]?.checked ? 'dec' : 'inc'}_checkedFromFindTransactions`,
      });
      useSearchStore.setState((state) => ({
        searchTransactions: toggleCheckedStateOfWorkflowRecordInDict(state.searchTransactions, id),
      }));
    },
    // Makes the selected transactions visible, because the income list must show everything that
    // its totals include.
    saveCheckedTransactions: (): void =>
      addTransactions(
        checkedOf(searchTransactions).map((record) => ({ ...record, visible: true })),
      ),
  };
}
