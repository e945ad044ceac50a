/*
 * Draws the paper plane and lets it drift up to the right and back in an endless loop, unless
 * reduced motion is on.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';
import { PaperPlane } from './pictograms';

export function FlyingPaperPlane() {
  const isStill = useReducedMotion();
  const lift = useSharedValue(0);
  useEffect(() => {
    // A count of -1 repeats without end, and true plays every second pass backwards, so one full
    // cycle takes 2400 ms.
    if (!isStill) lift.set(withRepeat(withTiming(1, { duration: 1200 }), -1, true));
    return () => cancelAnimation(lift);
  }, [isStill, lift]);
  // Halfway, at a lift of 0.5, the plane is 5 to the right, 7 up and turned by -3 degrees.
  const style = useAnimatedStyle(() => ({
    transform: [
      { translateX: 10 * lift.get() },
      { translateY: -14 * lift.get() },
      { rotate: `${-6 * lift.get()}deg` },
    ],
  }));
  return (
    <Animated.View style={style}>
      <PaperPlane width={120} height={120} />
    </Animated.View>
  );
}
