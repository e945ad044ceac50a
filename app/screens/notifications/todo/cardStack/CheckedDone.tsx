/*
 * Draws a ring and a check mark as if with a pen. A shared value holds the dash offset, which the
 * effect animates once after mounting and the animated props pass on to the path.
 */
import { useEffect } from 'react';
import Animated, {
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Box, useTheme } from '~/component-library';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const FINISH_DELAY_MS = 200;
/**
 * Dash and gap are both this long: an offset of 220 shows only the gap, 0 the whole path. It must
 * not be shorter than the path.
 */
const LENGTH = 220;

/** An animated ring that ends in a check mark. */
export function CheckedDone() {
  const stroke = useTheme().color('qz-color-icon-semantic-success');
  const hidden = useSharedValue(LENGTH);
  useEffect(() => {
    // Ends 700 ms after mounting: 200 of delay and 500 of drawing.
    hidden.set(withDelay(FINISH_DELAY_MS, withTiming(0, { duration: 500 })));
  }, [hidden]);
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: hidden.get() }));
  return (
    <Box flex={1} alignItems="center" justifyContent="center" testID="checked-done">
      <Svg width={64} height={64} viewBox="0 0 64 64">
        <AnimatedPath
          d="M43 8.5A26 26 0 1 0 58 31M20 31l11 11L56 14"
          fill="none"
          stroke={stroke}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeDasharray={LENGTH}
          animatedProps={animatedProps}
        />
      </Svg>
    </Box>
  );
}
