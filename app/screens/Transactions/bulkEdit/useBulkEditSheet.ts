/*
 * Holds what a bulk edit sheet needs: a fixed copy of the selected transactions, an apply function
 * and its button label. Applying sends the copy with the updates to onApply and closes the sheet
 * if that succeeds.
 */
import { useCallback, useRef, useState } from 'react';
import type {
  BulkEditHandler,
  BulkEditType,
  BulkEditUpdates,
} from '~/components/transactions/bulkEdit/BulkEditRequest';
import { countOf } from '~/components/transactions/bulkEdit/bulkEditWords';
import { useBulkEditTransactionsStore } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';

interface Options<Type extends BulkEditType> {
  type: Type;
  onApply: BulkEditHandler<Type>;
  onRequestClose: () => void;
}

/** The selection as it was when the sheet opened, and the one way to change it. */
export function useBulkEditSheet<Type extends BulkEditType>({
  type,
  onApply,
  onRequestClose,
}: Options<Type>) {
  // A success empties the selection while the sheet still closes.
  const [transactions] = useState(() => [
    ...useBulkEditTransactionsStore.getState().selectedTransactions.values(),
  ]);
  const [isApplying, setIsApplying] = useState(false);
  // A ref changes at once, while state waits for the next render. It stops a second press that
  // arrives before the button has been redrawn; isApplying is for display.
  const isBusy = useRef(false);

  const apply = useCallback(
    async (updates: BulkEditUpdates[Type]): Promise<void> => {
      if (isBusy.current) return;
      isBusy.current = true;
      setIsApplying(true);
      try {
        // A falsy result keeps the sheet open with the same transactions, so the user can apply
        // again.
        if (await onApply({ type, updates, transactions })) onRequestClose();
      } finally {
        isBusy.current = false;
        setIsApplying(false);
      }
    },
    [type, transactions, onApply, onRequestClose],
  );

  const applyLabel = `Apply to ${countOf(transactions.length, 'transaction')}`;
  return { transactions, isApplying, apply, applyLabel };
}
