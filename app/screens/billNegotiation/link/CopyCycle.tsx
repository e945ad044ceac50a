/*
 * Shows the given texts one after another in a single line, sliding the old one up and the next
 * one in from below.
 */
import { useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box, Text } from '~/component-library';

const HEIGHT = 28;
/**
 * Two thirds of the line height, about 18.7.
 */
const TRAVEL = (HEIGHT * 2) / 3;
const SLIDE_MS = 150;
const STAY_MS = 5000;

export function CopyCycle({ copyArray }: { copyArray: readonly string[] }) {
  const [turn, setTurn] = useState(0);
  const offset = useSharedValue(0);
  useEffect(() => {
    let swap: ReturnType<typeof setTimeout> | undefined;
    const interval = setInterval(() => {
      // Moves up, jumps below without animation, then rises to rest.
      offset.set(
        withSequence(
          withTiming(-TRAVEL, { duration: SLIDE_MS, easing: Easing.out(Easing.ease) }),
          withTiming(TRAVEL, { duration: 0 }),
          withTiming(0, { duration: SLIDE_MS, easing: Easing.in(Easing.ease) }),
        ),
      );
      // Waits exactly as long as the upward slide, so the text changes around the jump.
      swap = setTimeout(() => setTurn((shown) => shown + 1), SLIDE_MS);
    }, STAY_MS);
    // Both timers must go, because an unmount during the slide would leave the swap pending.
    return () => {
      clearInterval(interval);
      clearTimeout(swap);
    };
  }, [offset]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Box minHeight={HEIGHT} justifyContent="center" overflow="hidden">
      <Animated.View style={style}>
        <Text.ParagraphRegular align="center">
          {copyArray[turn % copyArray.length]}
        </Text.ParagraphRegular>
      </Animated.View>
    </Box>
  );
}
