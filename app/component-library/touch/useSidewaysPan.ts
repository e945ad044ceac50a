import { useMemo } from 'react';
import {
  GestureStateManager,
  type PanGestureConfig,
  State,
  type TouchData,
  usePanGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

/** How far a finger must move before it drags an element or scrolls the page, in px. */
const DRAG_START = 10;

/**
 * Creates a pan gesture that starts if the finger moves more sideways than up or down. Otherwise,
 * the page scrolls. With `isOnlyLeft`, the gesture also ignores a finger that moves to the right.
 *
 * `activeOffsetX` and `failOffsetY` cannot compare the two distances. They would ignore a quick
 * finger that moves at a slant, because it exceeds both limits in one frame.
 */
export function useSidewaysPan(config: PanGestureConfig, isOnlyLeft = false) {
  const start = useSharedValue<TouchData | undefined>(undefined);
  return usePanGesture(
    useMemo(
      (): PanGestureConfig => ({
        ...config,
        manualActivation: true,
        onTouchesDown: ({ allTouches: [finger] }) => {
          'worklet';
          start.set(finger);
        },
        onTouchesMove: ({ allTouches: [finger], state, handlerTag }) => {
          'worklet';
          const from = start.get();
          if (!finger || !from || state !== State.BEGAN) return;
          // If the user lifts the first of two fingers, measures how far the other one moves.
          if (finger.id !== from.id) {
            start.set(finger);
            return;
          }
          const dx = finger.absoluteX - from.absoluteX;
          const dy = finger.absoluteY - from.absoluteY;
          if (Math.max(Math.abs(dx), Math.abs(dy)) <= DRAG_START) return;
          const isSideways = Math.abs(dx) > Math.abs(dy);
          if (isSideways && !(isOnlyLeft && dx > 0)) GestureStateManager.activate(handlerTag);
          else GestureStateManager.fail(handlerTag);
        },
      }),
      [config, isOnlyLeft, start],
    ),
  );
}
