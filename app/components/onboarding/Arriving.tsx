import { useEffect, type ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';

interface Props {
  delay?: number;
  duration?: number;
  /** How far below its final position the content starts, in px. */
  rise?: number;
  children: ReactNode;
}

/** Fades in its content while moving it up to its final position. */
export function Arriving({ delay = 0, duration = 600, rise = 20, children }: Props) {
  const progress = useSharedValue(useReducedMotion() ? 1 : 0);
  useEffect(
    () => progress.set(withDelay(delay, withTiming(1, { duration }))),
    [progress, delay, duration],
  );
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * rise }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
