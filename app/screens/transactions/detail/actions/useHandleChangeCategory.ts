/*
 * Returns a press handler that stays the same function until the transaction or the feedback
 * source changes.
 */
import { useCallback } from 'react';
import { type CategoryChange, changeTransactionCategory } from './changeTransactionCategory';

export const useHandleChangeCategory = ({ transaction, feedbackSource }: CategoryChange) =>
  useCallback(
    () => void changeTransactionCategory({ transaction, feedbackSource }),
    [transaction, feedbackSource],
  );
