import { memo, type RefObject, useCallback } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { useBulkEdit } from '~/components/transactions/bulkEdit/useBulkEdit';
import { useBulkEditTransactionsStore } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { TransactionRow_TransactionFragmentDoc } from '~/components/transactions/row/TransactionRow.generated';
import type { SwipeListHandle } from '~/components/transactions/swipeList/SwipeListHandle';
import { SwipeableTransactionRow } from '~/components/transactions/swipeList/SwipeableTransactionRow';
import type { useSwipeEducation } from '../../tutorial/useSwipeEducation';
import { SwipeableTransactionRowWithEducation } from '../../tutorial/SwipeableTransactionRowWithEducation';

interface Props extends Pick<
  ReturnType<typeof useBulkEdit>,
  'isInBulkEditMode' | 'enterBulkEditMode' | 'selectTransaction'
> {
  transaction: FragmentType<typeof TransactionRow_TransactionFragmentDoc>;
  isLast: boolean;
  searchedByName: string | null | undefined;
  swipeListRef: RefObject<SwipeListHandle>;
  /** Only set for the row that shows the tutorial for quick edits. */
  education?: ReturnType<typeof useSwipeEducation> | undefined;
}

/**
 * A row of the transactions tab. Each row watches only its own selection, so that selecting a row
 * does not render the others again.
 */
export const ListTransactionRow = memo(function ListTransactionRow({
  transaction: source,
  isLast,
  searchedByName,
  swipeListRef,
  education,
  isInBulkEditMode,
  enterBulkEditMode,
  selectTransaction,
}: Props) {
  const transaction = getFragment(TransactionRow_TransactionFragmentDoc, source);
  const isSelected = useBulkEditTransactionsStore(
    ({ selectedTransactions }) => isInBulkEditMode && selectedTransactions.has(transaction.id),
  );
  const select = useCallback(
    () => selectTransaction(transaction),
    [selectTransaction, transaction],
  );
  const enter = useCallback(
    () => void enterBulkEditMode(transaction),
    [enterBulkEditMode, transaction],
  );
  const row = {
    transaction,
    swipeListRef,
    searchedByName,
    hasBorder: isInBulkEditMode || !isLast,
    // During bulk edit, a long press selects the transaction, like a normal press.
    onLongPress_experiment: isInBulkEditMode ? select : enter,
    onPress: isInBulkEditMode ? select : undefined,
    isSelectable_experiment: isInBulkEditMode,
    isSelected_experiment: isSelected,
  };
  return education ? (
    <SwipeableTransactionRowWithEducation {...row} tooltipExpProps={education} />
  ) : (
    <SwipeableTransactionRow {...row} />
  );
});
