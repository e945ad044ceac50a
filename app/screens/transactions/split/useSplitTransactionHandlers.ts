/*
 * Holds the state of the split editor and combines the handlers that change it. Typed numbers are
 * checked here first, then patched into their row, after which the first row is recalculated from
 * the rest. Adding, removing and changing the method go through two other hooks, which replace the
 * rows with setRows. The total is in cents, while the rows hold amounts and percentages as the
 * typed text.
 */
import { useState } from 'react';
import type { EditedSplit, SplitParent } from '~/models/transactions/splits/EditedSplit';
import {
  getInitialSplits,
  getShareOf,
  isAnyRemainderLeft,
  withRemainder,
} from '~/models/transactions/splits/splitRows';
import { useUserUiSettings } from '../useUserUiSettings';
import { Interaction } from './splitTransactionInteractions';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';
import { useSplitTransactionChangeSplitMethodHandler } from './useSplitTransactionChangeSplitMethodHandler';
import { useSplitTransactionRowHandler } from './useSplitTransactionRowHandler';

/**
 * Also matches unfinished input, such as an empty text, "." or "12.", because it is tested on each
 * change. "12.345" does not match.
 */
const AMOUNT = /^[\d,]*\.?\d{0,2}$/;
/**
 * Allows up to three digits before the point, so it does not itself limit the number to 100.
 */
const PERCENTAGE = /^\d{0,3}(\.\d{0,2})?$/;

export function useSplitTransactionHandlers(parentTransaction: SplitParent) {
  const { amount: total, splitTransactions: parts } = parentTransaction;
  const isEditingExistingSplit = parts.length > 0;
  const preferred = useUserUiSettings()?.split_transactions;
  // Calculated once and never updated, so it still shows the starting point after edits.
  const [initialSplits] = useState(() => getInitialSplits(parentTransaction));
  // The keys let a row keep its inputs and their focus when a row above it is removed.
  const [{ rows, keys, nextKey }, setState] = useState({
    rows: initialSplits,
    keys: initialSplits.map((_, index) => index),
    nextKey: initialSplits.length,
  });
  // Uses up a key on each call, even if no row is added, so a key is not given to a second row.
  const setRows = (next: EditedSplit[], nextKeys = keys) =>
    setState({ rows: next, keys: nextKeys, nextKey: nextKey + 1 });
  const [focusedKey, setFocusedKey] = useState<number>();
  const shared = { parentTransaction, rows, setRows, setFocusedKey };
  const { splitMethod, handleChangeSplitMethod } = useSplitTransactionChangeSplitMethodHandler({
    ...shared,
    initialSplitMethod: parts[0]?.splitStatus ?? preferred ?? 'child_equal',
    // The arrow function may refer to track, which is defined below, because it runs only after
    // the render.
    onChanged: (method) => track(Interaction.changed_split_method, method),
  });
  const track = (interaction: Interaction, priorMethod?: SplitStatus): void =>
    createSplitTransactionsEvent({
      interaction,
      method: splitMethod,
      priorMethod,
      edit_state: isEditingExistingSplit,
    });
  const rowHandlers = useSplitTransactionRowHandler({
    ...shared,
    splitMethod,
    keys,
    nextKey,
    track,
  });

  // Starts from the latest state, because Android may report two edits before React renders the first.
  const handleTransactionSplitRowUpdate = (index: number, patch: Partial<EditedSplit>): void =>
    setState((last) => {
      // Other patches, such as a new name, pass through the same recalculation.
      const next = last.rows.map((row, at) => (at === index ? { ...row, ...patch } : row));
      return { ...last, rows: withRemainder(next, total) };
    });
  /**
   * Returns whether to accept the typed number. If the parts already add up to more than the total,
   * the number must not get longer.
   */
  const isAllowed = (form: RegExp, text: string, before: string | null) =>
    form.test(text) && (isAnyRemainderLeft(rows, total) || text.length <= (before?.length ?? 0));

  return {
    editedSplitTransactions: rows,
    keys,
    initialSplits,
    isEditingExistingSplit,
    splitMethod,
    focusedKey,
    track,
    handleTransactionSplitRowUpdate,
    handleSetAmount(index: number, amount: string): void {
      const row = rows[index];
      if (!row) throw new Error(`Split transaction does not exist at index ${index}`);
      if (isAllowed(AMOUNT, amount, row.amount)) handleTransactionSplitRowUpdate(index, { amount });
    },
    // With a total of 10,001 cents, "33.3" stores an amount of 33.30 and leaves 66.71 for the
    // first row. A leading zero is dropped before another digit, so "05" becomes "5" but "0.5"
    // stays.
    handleSetPercentage(index: number, percentage: string): void {
      if (!isAllowed(PERCENTAGE, percentage, rows[index]?.percentage ?? null)) return;
      handleTransactionSplitRowUpdate(index, {
        percentage: percentage.replace(/^0(?=\d)/, ''),
        amount: getShareOf(percentage, total),
      });
    },
    handleChangeSplitMethod,
    ...rowHandlers,
  };
}

export type SplitEditor = ReturnType<typeof useSplitTransactionHandlers>;
