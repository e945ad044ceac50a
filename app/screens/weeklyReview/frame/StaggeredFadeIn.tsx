/*
 * Fades its children in while they rise into place, driven by one shared progress value from 0 to
 * 1.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const TRANSLATE_DISTANCE = 200;
const RISE = { duration: 800, easing: Easing.bezier(0.4, 0, 0.2, 1) };

export function StaggeredFadeIn({
  delay,
  animate,
  children,
}: {
  delay: number;
  animate: boolean;
  children: ReactNode;
}) {
  // Starts at 1 without animation, so the children are in place from the first render.
  const progress = useSharedValue(animate ? 0 : 1);
  useEffect(
    () => progress.set(animate ? withDelay(delay, withTiming(1, RISE)) : 1),
    [animate, delay, progress],
  );
  // At a progress of 0.25, the children are still 150 below their place.
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: TRANSLATE_DISTANCE * (1 - progress.get()) }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
