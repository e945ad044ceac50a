import { type RefObject, useCallback } from 'react';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { useSwipeRowManager } from './useSwipeRowManager';

/**
 * Returns a function that checks whether a press on a row takes effect. A press that only ends a
 * swipe or closes a row has no other effect.
 */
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
