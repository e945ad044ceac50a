/*
 * Turns the state of the category review into animated styles for one small card. Two shared
 * values between 0 and 1 carry the motion: `fan` spreads the card outward, and `check` swaps the
 * category icon for the check mark. Effects set these values when the state changes, and the
 * returned styles read them.
 */
import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

interface Options {
  isSmallScreen: boolean;
  isTop: boolean;
  isVisible: boolean;
  isUserCaughtUp: boolean;
  isReviewCategoriesFocused: boolean;
}

const MOTION = { duration: 500, easing: Easing.inOut(Easing.quad) };
const DELAY_MS = 300;

/**
 * Animates the two small cards in the icon of the category review. They fan out while there are
 * transactions to review, and show a check mark once there are none.
 */
export function useAnimationStyles({
  isSmallScreen,
  isTop,
  isVisible,
  isUserCaughtUp,
  isReviewCategoriesFocused,
}: Options) {
  const fan = useSharedValue(0);
  const check = useSharedValue(0);
  const isDone = isUserCaughtUp && !isReviewCategoriesFocused;

  // The check mark appears after 300 ms and takes 500 ms to grow, but disappears at once when
  // there is something to review again.
  useEffect(() => {
    check.set(isDone ? withDelay(DELAY_MS, withTiming(1, MOTION)) : 0);
  }, [check, isDone]);

  // If the review is finished while its modal has focus, the fan is held at 1. When the focus
  // leaves, it folds with the same delay and duration as the check mark appears, so the two move
  // together.
  useEffect(() => {
    if (!isUserCaughtUp) fan.set(withTiming(isVisible ? 1 : 0, MOTION));
    else fan.set(isDone ? withDelay(DELAY_MS, withTiming(0, MOTION)) : 1);
  }, [fan, isDone, isUserCaughtUp, isVisible]);

  // Mirrors the two cards: fully fanned out, the top one is shifted by 5 and rotated by 10deg, the
  // bottom one by -5 and -10deg. Except on small screens, both also grow to 1 + 1 / 10 = 1.1.
  const side = isTop ? 1 : -1;
  return {
    cardAnimationStyles: useAnimatedStyle(() => ({
      transform: [
        { scale: isSmallScreen ? 1 : 1 + fan.get() / 10 },
        { translateX: side * 5 * fan.get() },
        { rotate: `${side * 10 * fan.get()}deg` },
      ],
    })),
    checkAnimationStyles: useAnimatedStyle(() => ({
      opacity: check.get(),
      transform: [{ scale: check.get() }],
    })),
    categoryAnimationStyles: useAnimatedStyle(() => ({
      opacity: 1 - check.get(),
      transform: [{ scale: 1 - check.get() }],
    })),
  };
}
