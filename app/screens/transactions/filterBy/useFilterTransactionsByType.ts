/*
 * Keeps the picked transaction type in local state and passes it to the caller only when
 * handleClose runs.
 */
import { useState } from 'react';
import type { TransactionTypeFilter } from '~/components/transactions/filters/TransactionListFilters';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

interface Options {
  formTransactionType: TransactionTypeFilter;
  updateTransactionType: (type: TransactionTypeFilter) => void;
}

export function useFilterTransactionsByType({
  formTransactionType,
  updateTransactionType,
}: Options) {
  const closeModal = useCloseModal();
  // The argument counts only on the first render, so a later change to formTransactionType does
  // not overwrite the user's pick.
  const [transactionType, setTransactionType] = useState(formTransactionType);
  return {
    transactionType,
    setTransactionType,
    handleClose: () => {
      updateTransactionType(transactionType);
      void closeModal();
    },
  };
}
