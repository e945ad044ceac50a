/*
 * Draws a flame in the corner of the streak card and lets three embers pop up beside it, one after
 * another. Each ember runs its own animation from a shared value that goes from 0 to 1. The parent
 * adds a common offset to the delays, so the embers keep their rhythm when they start later.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Box, BoxAnimated, useReducedMotion, useTheme } from '~/component-library';
import {
  SWIPEY_CARD_MAX_ANIMATION_COUNT,
  SWIPEY_CARD_TOTAL_ANIMATION_TIME,
} from '~/components/dashboard/chartCard/swipeHint';
import { Sheet } from '~/components/pictures/ink';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { EMBER_PATH, INNER_FLAME, OUTER_FLAME } from './flame';

export type StreaksPlacement = 'dashboard' | 'sheet';

/**
 * The delay is also the React key, so each one must be different.
 */
const EMBERS = [
  { right: 68, bottom: 90, size: 23, delay: 300 },
  { right: 11, bottom: 129, size: 13, delay: 600 },
  { right: 36, bottom: 159, size: 21, delay: 900 },
];

/**
 * Overshoots before it settles at 1, which gives the pop.
 */
const pop = Easing.elastic(1.3);

function Ember({ size, delay, ...place }: (typeof EMBERS)[number]) {
  const fill = useTheme().color('yellow300');
  // With reduced motion the value starts at its end, so the ember is at full size at once and the
  // animation changes nothing.
  const time = useSharedValue(useReducedMotion() ? 1 : 0);
  useEffect(
    () => time.set(withDelay(delay, withTiming(1, { duration: 450, easing: Easing.linear }))),
    [delay, time],
  );
  // Time runs linearly so that only the scale bounces. Halfway, the scale is about 1.16 and the
  // rotation is 39 degrees.
  const style = useAnimatedStyle(() => ({
    transform: [{ scale: pop(time.get()) }, { rotate: `${78 * time.get()}deg` }],
  }));
  return (
    <BoxAnimated position="absolute" {...place} style={style}>
      <Svg width={size} height={size} viewBox="0 0 23 23" aria-hidden>
        <Path d={EMBER_PATH} fill={fill} stroke={fill} strokeWidth={2} strokeLinejoin="round" />
      </Svg>
    </BoxAnimated>
  );
}

export function StreaksFlameWithEmbers({ placement }: { placement: StreaksPlacement }) {
  const hints = useDismissedValue('swipeyCardAnimationCount');
  // On the dashboard, the embers wait while the carousel moves to show that it can be swiped.
  const [offset] = useState(
    placement === 'dashboard' && hints < SWIPEY_CARD_MAX_ANIMATION_COUNT
      ? SWIPEY_CARD_TOTAL_ANIMATION_TIME
      : 0,
  );
  return (
    <Box style={StyleSheet.absoluteFill} pointerEvents="none">
      {EMBERS.map((ember) => (
        <Ember key={ember.delay} {...ember} delay={ember.delay + offset} />
      ))}
      <Box
        position="absolute"
        right={0}
        bottom={0}
        accessible
        accessibilityRole="image"
        accessibilityLabel="Image of bright flame with embers"
      >
        <Sheet width={130} height={180} viewBox="-22 -48 83 115">
          {OUTER_FLAME}
          {INNER_FLAME}
        </Sheet>
      </Box>
    </Box>
  );
}
