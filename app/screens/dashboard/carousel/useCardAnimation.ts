/*
 * Plays the swipe hint once per mount after a delay, until a stored count reaches the maximum. The
 * timer raises the count and starts the animation.
 */
import { useEffect, useRef, useState } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';
import {
  SWIPEY_CARD_ANIMATION_DELAY,
  SWIPEY_CARD_ANIMATION_DURATION,
  SWIPEY_CARD_MAX_ANIMATION_COUNT,
} from '~/components/dashboard/chartCard/swipeHint';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

/**
 * Hints that the user can swipe the cards. The returned value moves from 0 to 1 during the
 * animation.
 */
export function useCardAnimation(enabled: boolean): SharedValue<number> {
  const position = useSharedValue(0);
  // Keeps the count from the first render, so that the write in the timer does not run the effect
  // again.
  const [count] = useState(useDismissedValue('swipeyCardAnimationCount'));
  const hasPlayed = useRef(false);
  const isReduced = useReducedMotion();

  useEffect(() => {
    if (!enabled || hasPlayed.current || count >= SWIPEY_CARD_MAX_ANIMATION_COUNT) return undefined;
    const timer = setTimeout(() => {
      // Set in the timer and not before it, so that a hint cancelled by the cleanup neither counts
      // nor blocks a later one.
      hasPlayed.current = true;
      setDismissableValue('swipeyCardAnimationCount', count + 1);
      // With reduced motion, the hint counts as played although nothing moves.
      if (isReduced) return;
      // The elastic easing goes slightly past 1 before it settles there.
      position.set(
        withTiming(1, { duration: SWIPEY_CARD_ANIMATION_DURATION, easing: Easing.elastic(1) }),
      );
    }, SWIPEY_CARD_ANIMATION_DELAY);
    return () => clearTimeout(timer);
  }, [count, enabled, isReduced, position]);

  return position;
}
