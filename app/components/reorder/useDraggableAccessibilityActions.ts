import { getMoveActions } from './getMoveActions';
import { type Movable, useMoveKeys } from './useMoveKeys';

/** Lets a screen reader and the arrow keys move what a finger drags. */
export function useDraggableAccessibilityActions({
  count,
  ...item
}: Movable & {
  /** Of the items in the list. */
  count: number;
}) {
  const keys = useMoveKeys(item);
  const position = item.index + 1;
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityHint: 'Swipe up or down to move',
    accessibilityValue: {
      min: 1,
      max: count,
      now: position,
      text: `Position ${position} of ${count}`,
    },
    ...getMoveActions(item),
    ...keys,
  } as const;
}
