import type { AccessibilityActionEvent } from 'react-native';
import type { Movable } from './useMoveKeys';

const ACTIONS = [
  { name: 'increment', label: 'Move up' },
  { name: 'decrement', label: 'Move down' },
];

/** Returns the props that let the user move a draggable item with a screen reader. */
export const getMoveActions = ({
  moveEarlier,
  moveLater,
}: Pick<Movable, 'moveEarlier' | 'moveLater'>) => ({
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'increment' ? moveEarlier() : moveLater(),
});
