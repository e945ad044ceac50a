/*
 * Moves a card with the finger and decides on release whether it was swiped. `offsetX` drives the
 * position, the tilt and the colored circle, and both the gesture and the effect write to it. The
 * gesture callbacks are worklets, so they reach React state through `scheduleOnRN`.
 */
import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useReducedMotion } from '~/component-library';
import { useSidewaysPan } from '~/component-library/touch/useSidewaysPan';

export type SelectedButton = 'confirmButton' | 'changeButton' | null;
export type SwipeDirection = 'right' | 'left' | 'recenter';

interface Options {
  animateNextTransaction: boolean;
  playAnimation: boolean;
  cardWidth: number;
  cardHeight: number;
  isEnabled: boolean;
  undo: boolean;
  setSelectedButton: (button: SelectedButton) => void;
  swipe: (direction: SwipeDirection) => void;
  onDragStart: () => void;
}

/**
 * Also the time after which a confirmed card is removed, so that it is not cut off in the middle
 * of its slide.
 */
export const LEAVE_MS = 300;

const OUT_OF_SIGHT = 1000;
const HINT_DISTANCE = 40;
const CIRCLE_MULTIPLIER = 7;
const LEAVE = { duration: LEAVE_MS };
const SPRING_BACK = { duration: 400, easing: Easing.out(Easing.back(2)) };

export function useTransactionCardGestures({
  animateNextTransaction,
  playAnimation,
  cardWidth,
  cardHeight,
  isEnabled,
  undo,
  setSelectedButton,
  swipe,
  onDragStart,
}: Options) {
  const offsetX = useSharedValue(undo ? OUT_OF_SIGHT : 0);
  const offsetY = useSharedValue(0);
  const initialOffsetX = useSharedValue(0);
  const hasHint = !useReducedMotion() && playAnimation;
  // A card 360 wide must move more than 90 to either side.
  const threshold = cardWidth / 4;

  useEffect(() => {
    // Sliding out comes before the hint. The last branch brings a card back to the center,
    // including one that started out of sight.
    if (animateNextTransaction) offsetX.set(withTiming(OUT_OF_SIGHT, LEAVE));
    else if (hasHint)
      offsetX.set(
        withSequence(withTiming(HINT_DISTANCE), withTiming(-HINT_DISTANCE), withTiming(0)),
      );
    else offsetX.set(withTiming(0, LEAVE));
  }, [animateNextTransaction, hasHint, offsetX]);

  const pan = useSidewaysPan({
    enabled: isEnabled && !animateNextTransaction,
    onActivate: () => {
      'worklet';
      // A card caught while it springs back continues from where it is instead of jumping.
      initialOffsetX.set(offsetX.get());
      scheduleOnRN(onDragStart);
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      const x = initialOffsetX.get() + translationX;
      offsetX.set(x);
      // The card follows vertical movement by a fifth, so 50 becomes 10.
      offsetY.set(translationY / 5);
      const side = x > 0 ? 'confirmButton' : 'changeButton';
      scheduleOnRN(setSelectedButton, Math.abs(x) > threshold ? side : null);
    },
    onDeactivate: ({ canceled }) => {
      'worklet';
      // Uses the same threshold as the highlight, so a release does what the highlighted button
      // shows.
      const x = offsetX.get();
      const side = x > 0 ? 'right' : 'left';
      const direction = !canceled && Math.abs(x) > threshold ? side : 'recenter';
      // Only a swipe to the right sends the card away here. After one to the left it springs back,
      // as the user has yet to choose a category.
      offsetX.set(
        direction === 'right' ? withTiming(OUT_OF_SIGHT, LEAVE) : withTiming(0, SPRING_BACK),
      );
      offsetY.set(withTiming(0));
      scheduleOnRN(swipe, direction);
    },
  });

  const cardPositionStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: offsetX.get() },
      { translateY: offsetY.get() },
      { rotate: `${offsetX.get() / 12}deg` },
    ],
  }));
  // Scales the circle instead of resizing it, which would repeat the card's layout for each frame.
  const size = Math.hypot(cardWidth, cardHeight);
  // For a card of 300 by 400 the size is 500, so an offset of 50 gives 350 / 500 = 0.7. Offsets to
  // the left stay at 0.001, which keeps the circle practically invisible.
  const circleStyle = useAnimatedStyle(() => ({
    transform: [
      { scale: Math.min(1, Math.max(0.001, (offsetX.get() * CIRCLE_MULTIPLIER) / size)) },
    ],
  }));
  // The diameter equals the card's diagonal, so the centered circle reaches the corners at full
  // scale.
  const circle = {
    width: size,
    height: size,
    left: (cardWidth - size) / 2,
    top: (cardHeight - size) / 2,
  };

  return { pan, cardPositionStyle, circleStyle: [circle, circleStyle] };
}
