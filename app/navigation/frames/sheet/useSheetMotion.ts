import { useCallback, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useReducedMotion, useTheme } from '~/component-library';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

const CLOSE_AFTER_PX = 120;

/**
 * In seconds. When the user lets go, the sheet closes if its speed would carry it past
 * `CLOSE_AFTER_PX` within this time.
 */
const GLIDE = 0.2;

interface Options {
  canDrag: boolean;
  onDismissed: () => void;
}

/**
 * Animates a sheet: it slides in when it opens, follows the finger down, and slides out when it is
 * dismissed.
 */
export function useSheetMotion({ canDrag, onDismissed }: Options) {
  const { height } = useWindowDimensions();
  const { motion } = useTheme();
  const isStill = useReducedMotion();
  const sheetHeight = useSharedValue(height);
  /** How far the sheet is below its open position: from 0 (fully open) to 1 (below the window). */
  const sunk = useSharedValue(isStill ? 0 : 1);
  const dragged = useSharedValue(0);

  const timing = useMemo(
    () => ({
      duration: isStill ? 0 : motion.duration('qz-motion-duration-subtle'),
      easing: motion.easing('qz-motion-easing-rise-subtle'),
    }),
    [isStill, motion],
  );

  useEffectOnce(() => sunk.set(withTiming(0, timing)));

  const sink = useCallback(() => sunk.set(withTiming(1, timing)), [sunk, timing]);

  const pull = useCallback(
    (distance: number) => {
      'worklet';
      dragged.set(Math.max(0, distance));
    },
    [dragged],
  );
  const letGo = useCallback(
    (distance: number, speed: number) => {
      'worklet';
      if (distance + speed * GLIDE < CLOSE_AFTER_PX) {
        dragged.set(withTiming(0, timing));
        return;
      }
      sunk.set(withTiming(1, timing));
      scheduleOnRN(onDismissed);
    },
    [dragged, onDismissed, sunk, timing],
  );

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .enabled(canDrag)
        .activeOffsetY(8)
        .failOffsetX([-16, 16])
        .hitSlop({ top: 12, bottom: 12 })
        .onUpdate(({ translationY }) => pull(translationY))
        .onEnd(({ translationY, velocityY }) => letGo(translationY, velocityY)),
    [canDrag, pull, letGo],
  );

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: dragged.get() + sunk.get() * sheetHeight.get() }],
  }));
  return { drag, pull, letGo, sink, sheetHeight, sheetStyle };
}
