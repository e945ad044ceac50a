import { memo, type RefObject, useCallback, useRef } from 'react';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import { TransactionRow, type TransactionRowProps } from '../row/TransactionRow';
import {
  type TransactionRow_TransactionFragment,
  TransactionRow_TransactionFragmentDoc,
} from '../row/TransactionRow.generated';
import { SwipeActions } from './SwipeActions';
import type { SwipeListHandle } from './SwipeListHandle';
import { SwipeRow } from './SwipeRow';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { useCheckIfPressable } from './useCheckIfPressable';
import { useSwipeRowManager } from './useSwipeRowManager';

interface Props extends Omit<TransactionRowProps, 'checkIfPressable'> {
  /** The ref that `useSwipeList` returns. All rows of a list share it. */
  swipeListRef: RefObject<SwipeListHandle>;
  /** Defaults to the transaction's id. */
  rowKey?: string | undefined;
}

/**
 * A transaction's row. Swiping it shows the buttons for editing the transaction. Keep the props
 * stable, because otherwise all rows of a list render again.
 */
export const SwipeableTransactionRow = memo(function SwipeableTransactionRow({
  swipeListRef,
  rowKey,
  backgroundColor = 'qz-color-fill-default',
  ...row
}: Props) {
  const { onRowOpen, onRowClose } = useSwipeRowManager();
  const swipeRowRef = useRef<SwipeRowHandle>(null);
  const transaction = getFragmentOrLegacyType<TransactionRow_TransactionFragment>(
    TransactionRow_TransactionFragmentDoc,
    row.transaction,
  );
  const open = useCallback(
    (key: string) => onRowOpen(key, swipeListRef.current.rowMap),
    [onRowOpen, swipeListRef],
  );
  const check = useCheckIfPressable(swipeRowRef, swipeListRef);
  return (
    <SwipeRow
      ref={swipeRowRef}
      rowKey={rowKey ?? transaction.id}
      swipeListRef={swipeListRef}
      isEnabled={!row.isSelectable_experiment}
      hidden={<SwipeActions transaction={transaction} swipeRowRef={swipeRowRef} />}
      onOpen={open}
      onClose={onRowClose}
    >
      <TransactionRow {...row} backgroundColor={backgroundColor} checkIfPressable={check} />
    </SwipeRow>
  );
});
