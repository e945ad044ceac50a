/*
 * Holds the category selection while the screen is open, and hands it to the caller just before
 * the screen closes.
 */
import { useState } from 'react';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { equalByValue } from '~/utilities/values/equalByValue';

export interface CategoryFilterParams {
  categoryIds: readonly string[];
  updateCategoryIds: (ids: readonly string[]) => void;
}

interface Options {
  formCategoryIds: readonly string[];
  updateCategoryIds: CategoryFilterParams['updateCategoryIds'];
}

export function useFilterTransactionsByCategory({ formCategoryIds, updateCategoryIds }: Options) {
  const closeModal = useCloseModal();
  const [categoryIds, setCategoryIds] = useState(formCategoryIds);
  // These ids from the filter state decide whether the button is disabled; `formCategoryIds` only
  // supplies the initial selection.
  const current = useTransactionsListFilterSort('transactionDetails', 'temporary').categoryIds;
  return {
    categoryIds,
    setCategoryIds,
    handleClose: () => {
      updateCategoryIds(categoryIds);
      void closeModal();
    },
    isDisabled: equalByValue(categoryIds, current),
  };
}
