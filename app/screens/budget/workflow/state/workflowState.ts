/*
 * Gives the setup's steps their hooks for reading and changing the shared atoms. Bills, utilities,
 * subscriptions and income go through one generic hook, which keeps an analytics counter in step
 * with each toggle. Statistics, the remaining amount and the summary are computed from the atoms
 * while rendering. The reset clears the choices, charges, counters and search results together,
 * but leaves the income deposits and the history's start date in place.
 */
import { useAtom, useAtomValue, useSetAtom, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback, useMemo } from 'react';
import {
  findLowestMonthlyIncome,
  findMedianMonthlyIncome,
  findMonthlyAverageIncome,
} from '~/models/budget/incomeStatistics';
import { summarizeCharges } from '~/models/budget/workflowCharges';
import {
  addNewRecordsToDict,
  markCheckedAsIncome,
  type Records,
  toggleCheckedStateOfWorkflowRecordInDict,
  type WorkflowRecord,
} from '~/models/budget/workflowRecords';
import type { atomForSession } from '~/state/atoms/atomForSession';
import * as atoms from './atoms';
import { resetBudgetSearchIncomeWorkflow } from './useBudgetSearchIncomeWorkflowStore';
import {
  budgetWorkflowEventsAtom,
  type Counter,
  useBudgetWorkflowEventTracking,
} from './useBudgetWorkflowEventTracking';

/**
 * Derived from `atomForSession`, but the atoms made with `atomForFlow` are passed under this type
 * too.
 */
export type RecordsAtom<Entry> = ReturnType<typeof atomForSession<Records<Entry>>>;

/**
 * Returns the records in `atom` and functions to change them. `counter` names the analytics field
 * with the number of records that the user has selected or deselected.
 */
function useAddRecordsAndToggleRecords<Entry extends WorkflowRecord>(
  atom: RecordsAtom<Entry>,
  counter: Counter,
) {
  const [records, setRecords] = useAtom(atom);
  const { dispatch } = useBudgetWorkflowEventTracking();
  return {
    records,
    // Merges into the latest records, not those of this render, so additions in quick succession
    // are not lost.
    addRecords: (added: readonly Entry[]) => setRecords((all) => addNewRecordsToDict(all, added)),
    toggleCheckedRecord: (id: string): void => {
      const record = records[id];
      // An unknown id changes neither the counter nor the records.
      if (!record) return;
      // A counter that starts with `unchecked` counts deselections, the others count selections.
      // For `uncheckedBills`, toggling a checked bill is `inc` and toggling it back is `dec`; for
      // `checkedSubs`, it is the reverse. The test uses the state before the toggle.
      const arrivesChecked = counter.startsWith('unchecked');
      dispatch({ type: `${record.checked === arrivesChecked ? 'inc' : 'dec'}_${counter}` });
      setRecords((all) => toggleCheckedStateOfWorkflowRecordInDict(all, id));
    },
  };
}

export const useBudgetWorkflowBillsState = () =>
  useAddRecordsAndToggleRecords(atoms.billsWorkflowAtom, 'uncheckedBills');

export const useBudgetWorkflowUtilitiesState = () =>
  useAddRecordsAndToggleRecords(atoms.utilitiesWorkflowAtom, 'uncheckedUtils');

export const useBudgetWorkflowSubscriptionState = () =>
  useAddRecordsAndToggleRecords(atoms.subscriptionWorkflowAtom, 'checkedSubs');

export const useBudgetWorkflowOtherState = () =>
  useAddRecordsAndToggleRecords(atoms.otherSubscriptionWorkflowAtom, 'checkedRecurringPayments');

/**
 * Adds monthly statistics to the income records. Both the income step and the analytics events use
 * them.
 */
export function useBudgetWorkflowIncomeState() {
  const { records, addRecords, toggleCheckedRecord } = useAddRecordsAndToggleRecords(
    atoms.recentIncomeWorkflowAtom,
    'uncheckedIncomeTransactions',
  );
  const setTransactions = useSetAtom(atoms.recentIncomeWorkflowAtom);
  const historyStart = useAtomValue(atoms.historyStartAtom);
  // Recomputed only when the records or the start of the history change, not on every render.
  const statistics = useMemo(
    () => ({
      averageMonthlyIncome: findMonthlyAverageIncome(records, historyStart),
      lowestMonthlyIncome: findLowestMonthlyIncome(records, historyStart),
      medianMonthlyIncome: findMedianMonthlyIncome(records, historyStart),
    }),
    [records, historyStart],
  );
  return {
    ...statistics,
    transactions: records,
    addTransactions: addRecords,
    toggleTransaction: toggleCheckedRecord,
    // Passes the function itself as the updater, so it receives the current records.
    markCheckedTransactions: () => setTransactions(markCheckedAsIncome),
  };
}

/**
 * Returns the fields for reading, and `state` with `setState` for code that handles the selection
 * as a whole.
 */
export function useBudgetSelectionState() {
  const [state, setState] = useAtom(atoms.budgetSelectionStateAtom);
  return { ...state, state, setState };
}

export function useBillsSelectionState() {
  const [state, setState] = useAtom(atoms.billsSelectedStateAtom);
  return { ...state, state, setState };
}

/** Returns `undefined` for each amount that the user has not chosen yet. */
export function useChosenAmounts() {
  // Tests `selection` rather than `amount`, because the amount is 0 before any choice and may also
  // be 0 after one. Both hooks run on every render in the same order, as React requires.
  const [earnings, bills] = [useBudgetSelectionState(), useBillsSelectionState()].map(
    ({ selection, amount }) => (selection ? amount : undefined),
  );
  // Can be negative when the bills exceed the income, so a caller that needs a usable total has to
  // limit it, as the split step does.
  const remaining = earnings === undefined || bills === undefined ? undefined : earnings - bills;
  return { earnings, bills, remaining };
}

/**
 * The hooks in the argument run on every render in a fixed order, and a change in any of the four
 * lists updates the summary.
 */
export const useBudgetWorkflowSummaryState = () =>
  summarizeCharges({
    bills: useAtomValue(atoms.billsWorkflowAtom),
    utilities: useAtomValue(atoms.utilitiesWorkflowAtom),
    subscriptions: useAtomValue(atoms.subscriptionWorkflowAtom),
    otherSubscriptions: useAtomValue(atoms.otherSubscriptionWorkflowAtom),
  });

export function useResetBudgetWorkflowSummaryState() {
  // Writing through the store lets a component reset the atoms without subscribing to them.
  const store = useStore();
  const resetBudgetWorkflowSummaryState = useCallback(() => {
    resetBudgetSearchIncomeWorkflow();
    // `RESET` returns an atom to its initial value. An atom added for the setup needs its own line
    // here, or its old content remains after the reset.
    store.set(atoms.budgetSelectionStateAtom, RESET);
    store.set(atoms.utilitiesWorkflowAtom, RESET);
    store.set(atoms.subscriptionWorkflowAtom, RESET);
    store.set(atoms.otherSubscriptionWorkflowAtom, RESET);
    store.set(atoms.billsWorkflowAtom, RESET);
    store.set(atoms.billPaymentsWorkflowAtom, RESET);
    store.set(atoms.addedChargesAtom, RESET);
    store.set(atoms.billsSelectedStateAtom, RESET);
    // The counters and recorded choices become null again, so the next setup does not report those
    // of this one.
    store.set(budgetWorkflowEventsAtom, RESET);
  }, [store]);
  return { resetBudgetWorkflowSummaryState };
}
