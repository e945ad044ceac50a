import { type RefObject, useEffect, useRef } from 'react';
import type { AccessibilityActionEvent, HostInstance } from 'react-native';
import { useKeyActions } from '~/components/carousel/useKeyActions';

interface Options {
  frame: RefObject<HostInstance | null>;
  /** The item's place in its list. */
  index: number;
  count: number;
  moveEarlier: () => void;
  moveLater: () => void;
}

const ACTIONS = [
  { name: 'increment', label: 'Move up' },
  { name: 'decrement', label: 'Move down' },
];

/** Lets a screen reader and the arrow keys move what a finger drags. */
export function useDraggableAccessibilityActions({
  frame,
  index,
  count,
  moveEarlier,
  moveLater,
}: Options) {
  const wasMovedByKey = useRef(false);
  const byKey = (move: () => void) => () => {
    wasMovedByKey.current = true;
    move();
  };
  const [earlier, later] = [byKey(moveEarlier), byKey(moveLater)];
  const keys = useKeyActions({
    ArrowUp: earlier,
    ArrowLeft: earlier,
    ArrowDown: later,
    ArrowRight: later,
  });

  // The browser takes the focus from an element that changes its place.
  useEffect(() => {
    if (wasMovedByKey.current) frame.current?.focus();
    wasMovedByKey.current = false;
  }, [frame, index]);

  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityHint: 'Swipe up or down to move',
    accessibilityValue: {
      min: 1,
      max: count,
      now: index + 1,
      text: `Position ${index + 1} of ${count}`,
    },
    accessibilityActions: ACTIONS,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      nativeEvent.actionName === 'increment' ? moveEarlier() : moveLater(),
    ...keys,
  } as const;
}
