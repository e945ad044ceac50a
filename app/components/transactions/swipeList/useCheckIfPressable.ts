import { type RefObject, useCallback } from 'react';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { useSwipeRowManager } from './useSwipeRowManager';

/** For the presses of one row: what ends a swipe or closes a row does nothing else. */
export function useCheckIfPressable(
  swipeRowRef: RefObject<SwipeRowHandle | null>,
  swipeListRef: RefObject<SwipeListHandle>,
): () => boolean {
  const { checkIfPressable } = useSwipeRowManager();
  return useCallback(
    () => !swipeRowRef.current?.wasJustDragged() && checkIfPressable(swipeListRef),
    [checkIfPressable, swipeRowRef, swipeListRef],
  );
}
