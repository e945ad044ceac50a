import { getMoveActions } from './getMoveActions';
import { type Movable, useMoveKeys } from './useMoveKeys';

/**
 * Returns the props that let the user move a draggable item with a screen reader or the arrow keys.
 */
export function useDraggableAccessibilityActions({
  count,
  ...item
}: Movable & {
  /** The number of items in the list. */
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
