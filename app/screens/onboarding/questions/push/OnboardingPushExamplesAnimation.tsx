/*
 * Plays the example cards one after another: each card starts a full screen height below its place
 * and rises into it, and `onComplete` is scheduled for the moment the last card has arrived.
 * `startOf` feeds both the card delays and that timeout, so the two stay in step.
 */
import { useEffect, type ReactNode } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useMediaQueries } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';
import { ExampleCard, EXAMPLES } from './pictures';

const FIRST_DELAY_MS = 250;
const RISE_MS = 750;
const PAUSE_MS = 750;

/**
 * With three examples the cards start at 250, 1750 and 3250 ms, and the last one arrives at 3250 +
 * 750 = 4000 ms.
 */
const startOf = (index: number) => FIRST_DELAY_MS + index * (RISE_MS + PAUSE_MS);

function Rising({ delay, children }: { delay: number; children: ReactNode }) {
  const { screenHeight } = useMediaQueries();
  const offset = useSharedValue(1);
  useEffect(() => {
    const easing = Easing.bezier(0.1, 0, 0.1, 1);
    offset.set(withDelay(delay, withTiming(0, { duration: RISE_MS, easing })));
  }, [delay, offset]);
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() * screenHeight }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

export function OnboardingPushExamplesAnimation({ onComplete }: { onComplete: () => void }) {
  useTimeout(onComplete, startOf(EXAMPLES.length - 1) + RISE_MS);
  return EXAMPLES.map((example, index) => (
    <Rising key={example.id} delay={startOf(index)}>
      <ExampleCard {...example} />
    </Rising>
  ));
}
