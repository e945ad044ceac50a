/*
 * Fades, scales and slides one centred line of text, driven by a single shared value. The value
 * runs from -1 (hidden, below) through 0 (in place) to 1 (hidden, above). Steps can lie on top of
 * each other, because each one fills its parent and ignores touches.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Text, useReducedMotion } from '~/component-library';

interface Props {
  title: string;
  /** The time before the text appears, in ms. */
  delay: number;
  stay: boolean;
}

const HOLD_MS = 5000;
const RISE_PX = 16;
const motion = { duration: 400, easing: Easing.bezier(0, 0, 0, 0.89) };

/**
 * A line of text that moves up into place. Unless `stay` is true, the line disappears after a few
 * seconds.
 */
export function AnimatedStep({ title, delay, stay }: Props) {
  const isReduced = useReducedMotion();
  // With reduced motion, nothing animates: the line that stays is visible from the start, and the
  // others remain invisible at -1.
  const position = useSharedValue(isReduced && stay ? 0 : -1);

  useEffect(() => {
    if (isReduced) return;
    const arrive = withTiming(0, motion);
    const leave = withDelay(HOLD_MS, withTiming(1, motion));
    // With a `delay` of 5400, a line that doesn't stay is in place at 5800 ms, starts to leave at
    // 10800 and is gone at 11200.
    position.set(withDelay(delay, stay ? arrive : withSequence(arrive, leave)));
  }, [delay, isReduced, position, stay]);

  const style = useAnimatedStyle(() => {
    // At -0.5, opacity and scale are 0.5 and `translateY` is 8, which is below the final place. At
    // 0.5, `translateY` is -8.
    const distance = Math.abs(position.get());
    return {
      opacity: 1 - distance,
      transform: [{ scale: 1 - distance }, { translateY: -RISE_PX * position.get() }],
    };
  });

  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred, style]}>
      <Text.LabelLarge color="qz-color-text-alwaysLight" numberOfLines={1}>
        {title}
      </Text.LabelLarge>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
