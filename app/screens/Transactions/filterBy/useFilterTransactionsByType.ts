/*
 * Holds the type picked in the filter modal as a local draft. The form behind it learns of the
 * choice only in handleClose, which hands over the draft and then closes the modal.
 */
import { useState } from 'react';
import type { TransactionTypeFilter } from '~/components/transactions/filters/TransactionListFilters';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';

interface Options {
  formTransactionType: TransactionTypeFilter;
  updateTransactionType: (type: TransactionTypeFilter) => void;
}

export function useFilterTransactionsByType({
  formTransactionType,
  updateTransactionType,
}: Options) {
  // The form's value is only the starting point; a later change to it does not reach a draft
  // already open.
  const [transactionType, setTransactionType] = useState(formTransactionType);
  return {
    transactionType,
    setTransactionType,
    handleClose: () => {
      updateTransactionType(transactionType);
      void closeAppModal(Route.AppModal_TransactionsListFilterByTransactionType);
    },
  };
}
