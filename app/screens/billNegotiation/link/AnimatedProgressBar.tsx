/*
 * Runs a small pill from left to right across a bar, over and over, to show activity without a
 * measured progress.
 */
import { useEffect, useState } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '~/component-library';

const PILL = 19;
const SHAPE = { height: 6, borderRadius: 10 };
const PASS = { duration: 1500, easing: Easing.inOut(Easing.ease) };

export function AnimatedProgressBar() {
  const [width, setWidth] = useState(0);
  const offset = useSharedValue(-PILL);
  useEffect(() => {
    // The width is 0 until the first layout, and there is no distance to animate before that.
    if (width === 0) return undefined;
    // Each repetition restarts from the value set here. On a bar 100 wide the pill goes from -19
    // to 119, fully hidden at both ends.
    offset.set(-PILL);
    offset.set(withRepeat(withTiming(width + PILL, PASS), -1));
    return () => cancelAnimation(offset);
  }, [width, offset]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <Box
      style={SHAPE}
      color="qz-color-fill-accent"
      overflow="hidden"
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <Animated.View style={style}>
        <Box style={SHAPE} width={PILL} color="qz-color-fill-bold" />
      </Animated.View>
    </Box>
  );
}
