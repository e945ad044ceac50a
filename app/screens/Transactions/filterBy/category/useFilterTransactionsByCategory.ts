/*
 * Keeps a draft of the chosen category ids while the filter modal is open. Rows change the draft,
 * and handleClose hands it over to the opener.
 */
import { useState } from 'react';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { equalByValue } from '~/utilities/values/equalByValue';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';

export interface CategoryFilterParams {
  categoryIds: readonly string[];
  updateCategoryIds: (ids: readonly string[]) => void;
}

interface Options {
  formCategoryIds: readonly string[];
  updateCategoryIds: CategoryFilterParams['updateCategoryIds'];
}

export function useFilterTransactionsByCategory({ formCategoryIds, updateCategoryIds }: Options) {
  // The form's ids are only the starting value; later changes to them do not replace the draft.
  const [categoryIds, setCategoryIds] = useState(formCategoryIds);
  // The draft is compared with these temporary filters, not with the form's ids, to decide whether
  // the button is disabled.
  const current = useTransactionsListFilterSort('transactionDetails', 'temporary').categoryIds;
  return {
    categoryIds,
    setCategoryIds,
    handleClose: () => {
      // Handed over before the modal is asked to close.
      updateCategoryIds(categoryIds);
      void closeAppModal(Route.AppModal_TransactionsListFilterByCategory);
    },
    isDisabled: equalByValue(categoryIds, current),
  };
}
