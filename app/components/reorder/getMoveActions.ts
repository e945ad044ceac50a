import type { AccessibilityActionEvent } from 'react-native';
import type { Movable } from './useMoveKeys';

const ACTIONS = [
  { name: 'increment', label: 'Move up' },
  { name: 'decrement', label: 'Move down' },
];

/** Lets a screen reader move what a finger drags. */
export const getMoveActions = ({
  moveEarlier,
  moveLater,
}: Pick<Movable, 'moveEarlier' | 'moveLater'>) => ({
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'increment' ? moveEarlier() : moveLater(),
});
