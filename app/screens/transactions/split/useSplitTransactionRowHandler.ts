/*
 * Builds the handlers that add and remove rows while a transaction is split, and the ref of the
 * scroll view that shows them. The hook stores no rows itself. Each handler tracks the tap,
 * derives new rows and new keys from the options of the current render, and passes both to
 * `setRows` in one call.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  createSplitRow,
  removeSplitRowForPercentAndChildSplitType,
  splitTransactionsEqually,
} from '~/models/transactions/splits/splitRows';
import { runLater } from '~/utilities/timing/runLater';
import { Interaction } from './splitTransactionInteractions';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import type { EditedRows } from './EditedRows';

/** Delay between adding a row and scrolling to it, because the row must first be rendered. */
const SCROLL_AFTER_MS = 400;

interface Options extends EditedRows {
  splitMethod: SplitStatus;
  /**
   * Runs parallel to `rows`: the key at an index belongs to the row at that index, so both lists
   * must change together.
   */
  keys: number[];
  nextKey: number;
  track: (interaction: Interaction) => void;
}

export function useSplitTransactionRowHandler({
  splitMethod,
  parentTransaction,
  rows,
  keys,
  nextKey,
  setRows,
  setFocusedKey,
  track,
}: Options) {
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const isEqual = splitMethod === 'child_equal';
  return {
    scrollViewRef,
    handleAddTransactionSplit: (): void => {
      track(Interaction.add_split);
      setRows(
        isEqual
          ? splitTransactionsEqually({ splits: rows, increment: 1, parentTransaction })
          : [...rows, createSplitRow(parentTransaction)],
        [...keys, nextKey],
      );
      // Focuses the added row by its key, which the call above has just appended.
      setFocusedKey(nextKey);
      runLater(() => scrollViewRef.current?.scrollToEnd(), SCROLL_AFTER_MS);
    },
    handleRemoveTransactionSplit(index: number): void {
      track(Interaction.remove_split);
      // An equal split recalculates the amounts and does not use `index` for the rows. The keys
      // still drop that position: `[0, 1, 2]` with index 1 becomes `[0, 2]`.
      setRows(
        isEqual
          ? splitTransactionsEqually({ splits: rows, increment: -1, parentTransaction })
          : removeSplitRowForPercentAndChildSplitType({
              editedSplitTransactions: rows,
              index,
              parentTransactionAmount: parentTransaction.amount,
            }),
        keys.filter((_, at) => at !== index),
      );
    },
  };
}
