/*
 * Holds the split method and recalculates the rows whenever another one is chosen.
 */
import { useState } from 'react';
import { splitStatusToRecalculationFunction } from '~/models/transactions/splits/splitRows';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import type { EditedRows } from './EditedRows';

interface Options extends EditedRows {
  initialSplitMethod: SplitStatus;
  onChanged: (method: SplitStatus) => void;
}

export function useSplitTransactionChangeSplitMethodHandler({
  initialSplitMethod,
  parentTransaction,
  rows,
  setRows,
  setFocusedKey,
  onChanged,
}: Options) {
  const [splitMethod, setSplitMethod] = useState(initialSplitMethod);
  return {
    splitMethod,
    handleChangeSplitMethod: (newSplitMethod: SplitStatus): void => {
      setSplitMethod(newSplitMethod);
      // The new method mounts different fields, and one of them would take the focus if its row
      // were still marked.
      setFocusedKey(undefined);
      // No keys are passed, so the rows keep theirs. The recalculation must therefore return the
      // same rows in the same order.
      setRows(
        splitStatusToRecalculationFunction[newSplitMethod]({
          editedSplitTransactions: rows,
          parentTransaction,
        }),
      );
      onChanged(newSplitMethod);
    },
  };
}
