/*
 * Renders a swipeable transaction row and plays the first step of the swipe tutorial on it. When
 * `tooltipStep` becomes `showSwipeRow`, a timer opens the row, the open event shows the tip, and
 * dismissing the tip closes the row and advances the tutorial. The caller owns the current step,
 * while this component keeps only whether it has opened the row and whether the tip is visible.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { runLater } from '~/utilities/timing/runLater';
import type { TooltipExpProps } from '~/components/transactions/row/TooltipExpProps';
import {
  TransactionRow,
  type TransactionRowProps,
} from '~/components/transactions/row/TransactionRow';
import {
  type TransactionRow_TransactionFragment,
  TransactionRow_TransactionFragmentDoc,
} from '~/components/transactions/row/TransactionRow.generated';
import { SwipeActions } from '~/components/transactions/swipeList/SwipeActions';
import type { SwipeListHandle } from '~/components/transactions/swipeList/SwipeListHandle';
import { SwipeRow } from '~/components/transactions/swipeList/SwipeRow';
import type { SwipeRowHandle } from '~/components/transactions/swipeList/SwipeRowHandle';
import { ACTIONS_WIDTH } from '~/components/transactions/swipeList/swipeSettings';
import { useCheckIfPressable } from '~/components/transactions/swipeList/useCheckIfPressable';
import { useSwipeRowManager } from '~/components/transactions/swipeList/useSwipeRowManager';

/**
 * The omitted props are set by this component itself.
 */
interface Props extends Omit<TransactionRowProps, 'checkIfPressable' | 'backgroundColor'> {
  swipeListRef: RefObject<SwipeListHandle>;
  /** The result of `useSwipeEducation`. */
  tooltipExpProps: TooltipExpProps;
}

/**
 * Counted from the moment the step begins, not from the first render.
 */
const OPEN_AFTER_MS = 1000;
const SHOW_TIP_AFTER_MS = 400;
const CLOSE_AFTER_MS = 100;

/** A transaction's row that opens by itself once, to show the actions behind each row. */
export function SwipeableTransactionRowWithEducation({
  swipeListRef,
  tooltipExpProps,
  ...row
}: Props) {
  const { tooltipStep, onDismissTooltip, forceDismissTooltip } = tooltipExpProps;
  const transaction = getFragmentOrLegacyType<TransactionRow_TransactionFragment>(
    TransactionRow_TransactionFragmentDoc,
    row.transaction,
  );
  const { onRowOpen, onRowClose, setOpenRowId, closeOpenRow } = useSwipeRowManager();
  const swipeRowRef = useRef<SwipeRowHandle>(null);
  const checkIfPressable = useCheckIfPressable(swipeRowRef, swipeListRef);
  // Set when the timer fires, not when it is scheduled. If the screen loses focus during the wait,
  // the opening is cancelled and can be scheduled again later.
  const hasStarted = useRef(false);
  // Tells `handleOpen` that the next open event comes from the tutorial, so it must be set before
  // `openRow`.
  const isOpenedByApp = useRef(false);
  const [isTipVisible, setIsTipVisible] = useState(false);
  // Tips appear above everything else, so they must be hidden while another screen is open.
  const isFocused = useIsFocused();
  const isSelectable = row.isSelectable_experiment ?? false;
  const canTeach = isFocused && !isSelectable;

  // Leaving the app ends the whole tutorial, not just the current tip.
  useAppStateListener((state) => state !== 'active' && forceDismissTooltip());

  useEffect(() => {
    if (hasStarted.current || tooltipStep !== 'showSwipeRow' || !canTeach) return undefined;
    const timer = setTimeout(() => {
      hasStarted.current = true;
      isOpenedByApp.current = true;
      closeOpenRow();
      swipeRowRef.current?.openRow(ACTIONS_WIDTH);
    }, OPEN_AFTER_MS);
    // Also cancels the opening if bulk edit starts or the step changes during the wait.
    return () => clearTimeout(timer);
  }, [tooltipStep, canTeach, closeOpenRow]);

  const handleOpen = useCallback(
    (key: string) => {
      // The tutorial's own opening is registered with `setOpenRowId`, and only a swipe by the user
      // goes through `onRowOpen`. The flag is cleared afterwards, so the next swipe of this row
      // counts as the user's.
      if (isOpenedByApp.current) {
        setOpenRowId(key, swipeListRef.current.rowMap);
        runLater(() => setIsTipVisible(true), SHOW_TIP_AFTER_MS);
      } else {
        onRowOpen(key, swipeListRef.current.rowMap);
      }
      isOpenedByApp.current = false;
    },
    [setOpenRowId, onRowOpen, swipeListRef],
  );

  const firstTip = useMemo(
    () => ({
      ...tooltipExpProps,
      showTooltip: isTipVisible && isFocused,
      // Advances the tutorial first, then closes the row. With the 500 ms step delay of
      // `useSwipeEducation`, the row starts closing after 100 ms, well before the next tip. The
      // step is still `showSwipeRow` until then, so `isTipVisible` has to hide the first tip.
      onDismissTooltip: () => {
        onDismissTooltip();
        runLater(() => {
          swipeRowRef.current?.closeRow();
          setIsTipVisible(false);
        }, CLOSE_AFTER_MS);
      },
    }),
    [tooltipExpProps, isTipVisible, isFocused, onDismissTooltip],
  );

  // The two tips have different places: the actions behind the row get the first one, and the row
  // itself gets the tutorial's props for the category icon. During bulk edit, swiping is disabled
  // and the row gets no tutorial props.
  return (
    <SwipeRow
      ref={swipeRowRef}
      rowKey={transaction.id}
      swipeListRef={swipeListRef}
      isEnabled={!isSelectable}
      hidden={
        <SwipeActions
          transaction={transaction}
          swipeRowRef={swipeRowRef}
          tooltipExpProps={tooltipStep === 'showSwipeRow' ? firstTip : undefined}
        />
      }
      onOpen={handleOpen}
      onClose={onRowClose}
    >
      <TransactionRow
        {...row}
        backgroundColor="qz-color-fill-default"
        checkIfPressable={checkIfPressable}
        tooltipExpProps={canTeach ? tooltipExpProps : undefined}
      />
    </SwipeRow>
  );
}
