/*
 * Rotates a still ring segment with Reanimated by animating one shared value from 0 to 1.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { RingSegment } from './RingSegment';

const TURN_MS = 1000;

/** Three quarters of a ring, which turn until the component unmounts. */
export function TurningRing({ size, color }: { size: number; color: string }) {
  const turn = useSharedValue(0);

  useEffect(() => {
    // -1 repeats without end. Each turn starts again at 0, which looks the same as 360 degrees,
    // and the linear easing keeps the speed even across that jump.
    turn.set(withRepeat(withTiming(1, { duration: TURN_MS, easing: Easing.linear }), -1));
    // The endless animation would not finish by itself.
    return () => cancelAnimation(turn);
  }, [turn]);

  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
  return (
    <Animated.View style={[{ width: size, height: size }, style]}>
      <RingSegment size={size} color={color} from={0} to={270} />
    </Animated.View>
  );
}
