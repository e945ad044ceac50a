/*
 * Holds four animated values that follow the store's bulk edit flag and shares them through a
 * context. An effect moves all four to 0 when the mode starts and back to 1 when it ends. Three
 * are Reanimated shared values, and the header's is a React Native Animated value, which needs its
 * own timing call.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { Easing, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';
import { BulkEditAnimationContext } from './BulkEditAnimationContext';
import { useBulkEditTransactionsStore } from './useBulkEditTransactionsStore';

const DURATION = 200;
const TIMING = { duration: DURATION, easing: Easing.inOut(Easing.quad) };
/**
 * The same curve as in TIMING, written out for Animated: 0.25 gives 0.125, and 0.75 gives 0.875.
 */
const easeInOut = (time: number) => (time < 0.5 ? 2 * time * time : 1 - 2 * (1 - time) ** 2);
const SPRING = { damping: 25, mass: 1, stiffness: 300, overshootClamping: false };

/** Animates the change between the tab bar and the bulk edit menu. */
export function BulkEditAnimationProvider({ children }: { children: ReactNode }) {
  const bulkEditTransition = useSharedValue(1);
  const bulkEditMenuTransition = useSharedValue(1);
  const bulkEditTabTransition = useSharedValue(1);
  // The initializer function makes sure that only one Animated.Value is created and kept across
  // renders.
  const [bulkEditHeaderTransition] = useState(() => new Animated.Value(1));
  const isMotionReduced = useReducedMotion();
  const isInBulkEditMode = useBulkEditTransactionsStore((state) => state.isInBulkEditMode);

  // Keeps the context value identical between renders, so a change of mode does not re-render the
  // consumers through the context.
  const animations = useMemo(
    () => ({
      bulkEditTransition,
      bulkEditMenuTransition,
      bulkEditTabTransition,
      bulkEditHeaderTransition,
    }),
    [bulkEditTransition, bulkEditMenuTransition, bulkEditTabTransition, bulkEditHeaderTransition],
  );

  useEffect(() => {
    const target = isInBulkEditMode ? 0 : 1;
    // The tab bar disappears before the menu appears. When bulk edit mode ends, the menu disappears
    // before the tab bar appears.
    const [menuDelay, tabDelay] = isInBulkEditMode ? [DURATION, 0] : [0, DURATION];
    // When the mode starts, the tab bar moves from 0 to 200 ms and the menu starts at 200 ms. When
    // it ends, the menu starts at once and the tab bar moves from 200 to 400 ms.
    bulkEditTransition.set(withTiming(target, TIMING));
    bulkEditTabTransition.set(withDelay(tabDelay, withTiming(target, TIMING)));
    bulkEditMenuTransition.set(withDelay(menuDelay, withSpring(target, SPRING)));
    Animated.timing(bulkEditHeaderTransition, {
      toValue: target,
      duration: isMotionReduced ? 0 : DURATION,
      easing: easeInOut,
      useNativeDriver: false,
    }).start();
  }, [
    isInBulkEditMode,
    isMotionReduced,
    bulkEditTransition,
    bulkEditMenuTransition,
    bulkEditTabTransition,
    bulkEditHeaderTransition,
  ]);

  return <BulkEditAnimationContext value={animations}>{children}</BulkEditAnimationContext>;
}
