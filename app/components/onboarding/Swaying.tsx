import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface Props {
  /** How far the content moves, in px. */
  x?: number;
  y?: number;
  /** The duration of the movement in one direction, in ms. */
  duration: number;
  delay?: number;
  isStill: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Moves its content back and forth endlessly. */
export function Swaying({ x = 0, y = 0, duration, delay = 0, isStill, style, children }: Props) {
  const way = useSharedValue(0);
  useEffect(() => {
    if (isStill) return undefined;
    const stroke = withTiming(1, { duration, easing: Easing.out(Easing.quad) });
    way.set(withDelay(delay, withRepeat(stroke, -1, true)));
    return () => cancelAnimation(way);
  }, [way, duration, delay, isStill]);
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: way.get() * x }, { translateY: way.get() * y }],
  }));
  return <Animated.View style={[style, moved]}>{children}</Animated.View>;
}
