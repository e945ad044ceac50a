import { useCallback, useState } from 'react';
import type {
  BulkEditHandler,
  BulkEditType,
  BulkEditUpdates,
} from '~/components/transactions/bulkEdit/BulkEditRequest';
import { countOf } from '~/components/transactions/bulkEdit/bulkEditWords';
import { useBulkEditTransactionsStore } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { useBusy } from '~/utilities/react/useBusy';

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
  const [isApplying, run] = useBusy();

  const apply = useCallback(
    (updates: BulkEditUpdates[Type]): Promise<void> =>
      run(async () => {
        if (await onApply({ type, updates, transactions })) onRequestClose();
      }),
    [run, type, transactions, onApply, onRequestClose],
  );

  const applyLabel = `Apply to ${countOf(transactions.length, 'transaction')}`;
  return { transactions, isApplying, apply, applyLabel };
}
