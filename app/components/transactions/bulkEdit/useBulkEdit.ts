/*
 * Gives components one object with the state, functions and animated values of bulk edit mode. The
 * state lives in a store outside React, so the functions are plain module functions that keep
 * their identity between renders. Entering the mode clears the store, selects the pressed
 * transaction if there is one, waits briefly and then turns the mode on. If the experiment
 * switches the feature off, callers get the store's initial state and functions that do nothing.
 */
import { useMemo } from 'react';
import { useAbTest } from '~/experiments/useAbTest';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { sleep } from '~/utilities/timing/sleep';
import type { BulkEditTransaction } from './BulkEditTransaction';
import { trackBulkEditEntered } from './bulkEditEvents';
import { useBulkEditAnimations } from './useBulkEditAnimations';
import {
  resetAllBulkEdit,
  setEmptyTransactionsReason,
  setIsInBulkEditMode,
  setJustSelectedTransactionId,
  setSelectedTransactions,
  useBulkEditTransactionsStore,
} from './useBulkEditTransactionsStore';

/**
 * The delay before bulk edit mode and its animations start, in ms. It lets the list render the new
 * selection first.
 */
const SETTLE_MS = 100;
const EDITS_BEFORE_EDUCATION = 2;

/**
 * Toggles a transaction in a copy of the map. The copy matters because `useBulkEditAction`
 * compares the maps by identity to see whether the selection changed while a request was running.
 */
function selectTransaction(transaction: BulkEditTransaction): void {
  setSelectedTransactions((selected) => {
    const next = new Map(selected);
    // `delete` returns true only if the id was present, so one call both tests and deselects. With
    // A and B selected, toggling A twice leaves the order B, A.
    if (!next.delete(transaction.id)) next.set(transaction.id, transaction);
    return next;
  });
  setJustSelectedTransactionId(transaction.id);
}

async function enterBulkEditMode(transaction?: BulkEditTransaction): Promise<void> {
  // The reset must come before the selection, because it replaces the whole state and would drop
  // the transaction that was just pressed.
  resetAllBulkEdit();
  if (transaction) selectTransaction(transaction);
  trackBulkEditEntered({ entryPoint: transaction ? 'press and hold' : 'ellipsis menu' });
  await sleep(SETTLE_MS);
  setIsInBulkEditMode(true);
  dismiss('bulkEditEducation');
}

const OPERATIONS = {
  enterBulkEditMode,
  exitBulkEditMode: resetAllBulkEdit,
  selectTransaction,
  dismissBulkEditEducation: () => dismiss('bulkEditEducation'),
  setTransactionsEmptyReason: setEmptyTransactionsReason,
};

/**
 * The type demands each state field and each operation, so a function added to `OPERATIONS` also
 * needs a counterpart here that does nothing.
 */
const UNAVAILABLE: typeof OPERATIONS & ReturnType<typeof useBulkEditTransactionsStore.getState> = {
  ...useBulkEditTransactionsStore.getInitialState(),
  enterBulkEditMode: async () => {},
  exitBulkEditMode: () => {},
  selectTransaction: () => {},
  dismissBulkEditEducation: () => {},
  setTransactionsEmptyReason: () => {},
};

function useShowBulkEditEducation(): boolean {
  const isDone = useDismissedValue('bulkEditEducation');
  const isSwipeKnown = useDismissedValue('swipeEditTooltip');
  const editCount = useDismissedValue('transactionEditCount');
  // With the swipe tooltip dismissed and the education not yet dismissed, an edit count of 1 gives
  // false and 2 gives true.
  return !isDone && isSwipeKnown && editCount >= EDITS_BEFORE_EDUCATION;
}

/**
 * Returns the state and the functions of bulk edit mode, in which the user edits several
 * transactions at once. To read a single field, use `useBulkEditTransactionsStore` instead, which
 * causes fewer renders.
 */
export function useBulkEdit() {
  const animations = useBulkEditAnimations();
  const bulkEditCohort = useAbTest('bulkEdit');
  const bulkEditUndoActionVisible = useAbTest('bulkEditUndoAction');
  const mode = useBulkEditTransactionsStore();
  const showBulkEditEducation = useShowBulkEditEducation();
  const bulkEditAvailable = bulkEditCohort !== 'bulk-edit_off';

  return useMemo(
    () => ({
      ...animations,
      bulkEditAvailable,
      bulkEditCohort,
      bulkEditUndoActionVisible,
      ...(bulkEditAvailable ? { ...mode, ...OPERATIONS } : UNAVAILABLE),
      showBulkEditEducation: bulkEditAvailable && showBulkEditEducation,
    }),
    [
      animations,
      bulkEditAvailable,
      bulkEditCohort,
      bulkEditUndoActionVisible,
      mode,
      showBulkEditEducation,
    ],
  );
}
