import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useKeyActions } from '~/utilities/react/useKeyActions';

export interface Movable {
  frame: RefObject<HostInstance | null>;
  index: number;
  moveEarlier: () => void;
  moveLater: () => void;
}

/** Returns the props that let the user move a draggable item with the arrow keys. */
export function useMoveKeys({ frame, index, moveEarlier, moveLater }: Movable): object {
  const wasMovedByKey = useRef(false);
  const byKey = (move: () => void) => () => {
    wasMovedByKey.current = true;
    move();
  };
  const [earlier, later] = [byKey(moveEarlier), byKey(moveLater)];

  // Restores the focus, because browsers remove it from an element that moves within the page.
  useEffect(() => {
    if (wasMovedByKey.current) frame.current?.focus();
    wasMovedByKey.current = false;
  }, [frame, index]);

  return useKeyActions({
    ArrowUp: earlier,
    ArrowLeft: earlier,
    ArrowDown: later,
    ArrowRight: later,
  });
}
