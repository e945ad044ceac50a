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

/**
 * Returns the transactions that were selected when the sheet opened, and a function that changes
 * them.
 */
export function useBulkEditSheet<Type extends BulkEditType>({
  type,
  onApply,
  onRequestClose,
}: Options<Type>) {
  // Copies the selected transactions. Otherwise, their number in the button would change to 0 while
  // the sheet closes.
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
