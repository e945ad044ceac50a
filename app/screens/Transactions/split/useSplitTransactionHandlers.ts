/*
 * Holds the rows of a split together with a key for each, and offers the handlers that change
 * them. A typed amount or percentage is first checked for its form, then patched into its row, and
 * withRemainder settles the rows against the parent's total. Changing the method, adding and
 * removing go through the recalculation functions of splitRows instead. Rows and keys are paired
 * by index, so they live in one state and change in one step.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useUserUiSettings } from '~/components/transactions/edits/useUserUiSettings';
import type { EditedSplit, SplitParent } from '~/models/transactions/splits/EditedSplit';
import {
  createSplitRow,
  getInitialSplits,
  getShareOf,
  isAnyRemainderLeft,
  removeSplitRowForPercentAndChildSplitType,
  splitStatusToRecalculationFunction,
  splitTransactionsEqually,
  withRemainder,
} from '~/models/transactions/splits/splitRows';
import { Interaction } from '~/utilities/transactions/splitTransactionInteractions';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import { createSplitTransactionsEvent } from './createSplitTransactionsEvent';

/**
 * Accepts unfinished input too: '', '1,2' and '12.' pass, while '12.345' does not.
 */
const AMOUNT = /^[\d,]*\.?\d{0,2}$/;
/**
 * Up to three digits and two decimals: '33.33' passes and '1000' does not. The form alone does not
 * stop 999; the remainder check has to limit that.
 */
const PERCENTAGE = /^\d{0,3}(\.\d{0,2})?$/;
/** The new row has to be laid out first. */
const SCROLL_AFTER_MS = 400;

/** The rows of the split editor, and all that changes them. */
export function useSplitTransactionHandlers(parentTransaction: SplitParent) {
  const { amount: total, splitTransactions: parts } = parentTransaction;
  // A parent that already has parts is being edited again, which the tracked events report.
  const isEditingExistingSplit = parts.length > 0;
  const preferred = useUserUiSettings()?.split_transactions;
  // Taken once, on the first render, and kept unchanged, so that the save handler can compare the
  // final rows with it.
  const [initialSplits] = useState(() => getInitialSplits(parentTransaction));
  // The method of an existing split wins over the user's preferred one, and an equal split is the
  // last resort.
  const [splitMethod, setSplitMethod] = useState<SplitStatus>(
    parts[0]?.splitStatus ?? preferred ?? 'child_equal',
  );
  // A row keeps its inputs, and their focus, when one above it goes.
  const [{ rows, keys, nextKey }, setState] = useState({
    rows: initialSplits,
    keys: initialSplits.map((_, index) => index),
    nextKey: initialSplits.length,
  });
  // Replaces the whole state with values from this render, so a second call in the same handler
  // would undo the first. nextKey rises on every call, even when no row is added; gaps do no harm,
  // as keys need only be unique.
  const setRows = (next: EditedSplit[], nextKeys = keys) =>
    setState({ rows: next, keys: nextKeys, nextKey: nextKey + 1 });
  const [focusedKey, setFocusedKey] = useState<number>();
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const isEqual = splitMethod === 'child_equal';
  const track = (interaction: Interaction, priorMethod?: SplitStatus) =>
    createSplitTransactionsEvent({
      interaction,
      method: splitMethod,
      priorMethod,
      edit_state: isEditingExistingSplit,
    });

  // Other rows are copied over untouched before the remainder is worked out, and an index without
  // a row patches nothing.
  const handleTransactionSplitRowUpdate = (index: number, patch: Partial<EditedSplit>): void => {
    const next = rows.map((row, at) => (at === index ? { ...row, ...patch } : row));
    setRows(withRemainder(next, total));
  };
  /** Once the rows are more than the whole, a number can only get shorter. */
  const isAllowed = (form: RegExp, text: string, before: string | null) =>
    form.test(text) && (isAnyRemainderLeft(rows, total) || text.length <= (before?.length ?? 0));

  return {
    editedSplitTransactions: rows,
    keys,
    initialSplits,
    isEditingExistingSplit,
    splitMethod,
    focusedKey,
    scrollViewRef,
    track,
    handleTransactionSplitRowUpdate,
    handleSetAmount(index: number, amount: string): void {
      const row = rows[index];
      if (!row) throw new Error(`Split transaction does not exist at index ${index}`);
      // Refused text is dropped and the row keeps its former amount. With no remainder left, '12'
      // can become '1' or '13', but not '120'.
      if (isAllowed(AMOUNT, amount, row.amount)) handleTransactionSplitRowUpdate(index, { amount });
    },
    handleSetPercentage(index: number, percentage: string): void {
      if (!isAllowed(PERCENTAGE, percentage, rows[index]?.percentage ?? null)) return;
      // The percentage is stored with the dollar share worked out from it, so the two cannot drift
      // apart. One leading zero goes once a digit follows: '05' becomes '5', while '0' and '0.5'
      // stay.
      handleTransactionSplitRowUpdate(index, {
        percentage: percentage.replace(/^0(?=\d)/, ''),
        amount: getShareOf(percentage, total),
      });
    },
    handleChangeSplitMethod: (newSplitMethod: SplitStatus): void => {
      setSplitMethod(newSplitMethod);
      // Inputs are mounted anew when the method changes, and a key left here would let the row
      // added last grab the focus again.
      setFocusedKey(undefined);
      setRows(
        splitStatusToRecalculationFunction[newSplitMethod]({
          editedSplitTransactions: rows,
          parentTransaction,
        }),
      );
      track(Interaction.changed_split_method, newSplitMethod);
    },
    handleAddTransactionSplit: (): void => {
      track(Interaction.add_split);
      // An equal split is shared out anew with one row more, while the other methods append a
      // fresh row and leave the others as they are.
      setRows(
        isEqual
          ? splitTransactionsEqually({ splits: rows, increment: 1, parentTransaction })
          : [...rows, createSplitRow(parentTransaction)],
        [...keys, nextKey],
      );
      // This is still the value from before setRows raised it, and so the same key that the new
      // row has just been given.
      setFocusedKey(nextKey);
      setTimeout(() => scrollViewRef.current?.scrollToEnd(), SCROLL_AFTER_MS);
    },
    handleRemoveTransactionSplit(index: number): void {
      track(Interaction.remove_split);
      // An equal split is shared out anew over the smaller number of rows; for the other methods
      // the index names the row to take out.
      setRows(
        isEqual
          ? splitTransactionsEqually({ splits: rows, increment: -1, parentTransaction })
          : removeSplitRowForPercentAndChildSplitType({
              editedSplitTransactions: rows,
              index,
              parentTransactionAmount: total,
            }),
        keys.filter((_, at) => at !== index),
      );
    },
  };
}

/**
 * Derived from the hook itself, so that a changed handler shows up as a type error wherever the
 * editor is passed on.
 */
export type SplitEditor = ReturnType<typeof useSplitTransactionHandlers>;
