import { useMemo } from 'react';
import {
  GestureStateManager,
  type PanGestureConfig,
  State,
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
  const start = useSharedValue({ x: 0, y: 0 });
  return usePanGesture(
    useMemo(
      (): PanGestureConfig => ({
        ...config,
        manualActivation: true,
        onTouchesDown: ({ allTouches: [finger] }) => {
          'worklet';
          if (finger) start.set({ x: finger.absoluteX, y: finger.absoluteY });
        },
        onTouchesMove: ({ allTouches: [finger], state, handlerTag }) => {
          'worklet';
          if (!finger || state !== State.BEGAN) return;
          const dx = finger.absoluteX - start.get().x;
          const dy = finger.absoluteY - start.get().y;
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
