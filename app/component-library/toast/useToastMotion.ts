/*
 * Turns a toast's state and the user's finger into one animated style. Shared values hold the
 * entrance, the drag and the distance from the bottom separately, and `style` adds them up, so a
 * toast can move up in the stack while it is still entering or being dragged. A swipe stores its
 * direction and calls `dismiss`; once `isVisible` becomes false, an effect reads that direction
 * and plays the exit. The end of the fade then calls `onExitAnimationCompleted`.
 */
import { useEffect, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
  type WithSpringConfig,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { useReducedMotion } from '../media/useReducedMotion';
import { useTheme } from '../theme/useTheme';
import { getSwipeDirection, hasMovedHorizontally, MIN_HEIGHT, type SwipeDirection } from './swipe';

interface Options {
  isVisible: boolean;
  getHasEntered: () => boolean;
  enteringDuration: number;
  exitingDuration: number;
  /** The distance from the bottom of the window, in px. */
  bottom: number;
  dismiss: () => void;
  setInteracting: (isInteracting: boolean) => void;
  onExitAnimationCompleted: () => void;
}

/**
 * A damping of 60 equals 2 × √(900 × 1), which is critical damping: the toast catches up with the
 * finger quickly and does not swing around it.
 */
const FOLLOW: WithSpringConfig = { stiffness: 900, damping: 60, mass: 1, overshootClamping: true };

/** Animates a toast while it enters, follows the finger and disappears. */
export function useToastMotion(options: Options) {
  const { isVisible, getHasEntered, bottom, dismiss, setInteracting } = options;
  const { width, height } = useWindowDimensions();
  const { motion } = useTheme();
  const isReducedMotion = useReducedMotion();
  const enteringDuration = isReducedMotion ? 0 : options.enteringDuration;
  const exitingDuration = isReducedMotion ? 0 : options.exitingDuration;
  const { onExitAnimationCompleted } = options;

  // Fixed at the first render. A toast that has already entered, or that enters without animation,
  // starts in place and opaque, so mounting it again does not replay the entrance.
  const [isSettled] = useState(() => getHasEntered() || enteringDuration === 0);
  /**
   * The progress of the entrance: 0 while the toast is just below the window, and 1 once it has
   * reached its place.
   */
  const entrance = useSharedValue(isSettled ? 1 : 0);
  const opacity = useSharedValue(isSettled ? 1 : 0);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  // Follows `bottom` with a short animation, so a toast glides when the stack moves it. On mount
  // it already has the target value and nothing moves.
  const lift = useSharedValue(bottom);
  // Set on the UI thread when a swipe succeeds, and not reset afterwards. It stays null if the
  // toast is dismissed in another way, and the toast then fades out without sliding.
  const swipe = useSharedValue<SwipeDirection | null>(null);
  // Starts at 0 and is not set in this hook. It is returned so that the component can store the
  // measured height, which the entrance needs.
  const cardHeight = useSharedValue(0);

  useEffectOnce(() => {
    const easing = motion.easing('qz-motion-easing-rise-subtle');
    entrance.set(withTiming(1, { duration: enteringDuration, easing }));
    opacity.set(withTiming(1, { duration: enteringDuration, easing }));
  });

  useEffect(() => {
    const duration = isReducedMotion ? 0 : motion.duration('qz-motion-duration-subtle');
    lift.set(withTiming(bottom, { duration }));
  }, [bottom, isReducedMotion, lift, motion]);

  useEffect(() => {
    if (isVisible) return;
    const timing = { duration: exitingDuration };
    const direction = swipe.get();
    if (direction === 'down') translateY.set(withTiming(height, timing));
    else if (direction) {
      translateX.set(withTiming(direction === 'left' ? -width : width, timing));
    }
    // The fade runs for every exit, with or without a slide, so its end marks the end of the exit.
    // An interrupted animation reports `isFinished` as false and does not complete the exit;
    // `showInternalToast` has a timer for that case.
    opacity.set(
      withTiming(0, timing, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(onExitAnimationCompleted);
      }),
    );
    // The exit animation runs only once. Rotating the device must not start it again.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isVisible]);

  // Memoized so that an ordinary render does not replace the gesture during a drag. When
  // `isVisible` changes, it is rebuilt as disabled, so a finger cannot move a toast that is
  // leaving.
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isVisible)
        .onBegin(() => {
          // Runs when the finger touches the toast, before the touch counts as a pan. `onFinalize`
          // also runs for a touch that never becomes one, so a mere tap still ends the
          // interaction. Gesture callbacks run on the UI thread, so React functions must be
          // scheduled.
          scheduleOnRN(setInteracting, true);
        })
        .onUpdate(({ translationX, translationY }) => {
          // The current position serves as the memory of the axis: after the first movement one of
          // the two values is no longer 0, and `hasMovedHorizontally` keeps to that one.
          const offset = { x: translateX.get(), y: translateY.get() };
          if (hasMovedHorizontally(offset, { x: translationX, y: translationY })) {
            translateX.set(withSpring(translationX, FOLLOW));
          } else {
            // Limits only the upward drag: a movement of -50 becomes -32, while a downward
            // movement is not limited.
            translateY.set(withSpring(Math.max(-MIN_HEIGHT, translationY), FOLLOW));
          }
        })
        .onEnd(({ translationX, translationY, velocityX, velocityY }) => {
          const movement = { x: translationX, y: translationY };
          const offset = { x: translateX.get(), y: translateY.get() };
          const direction = getSwipeDirection(hasMovedHorizontally(offset, movement), movement, {
            x: velocityX,
            y: velocityY,
          });
          if (!direction) return;
          // Must be set before `dismiss` is scheduled, because the exit effect reads it, and so
          // does `onFinalize`, which runs right after this callback.
          swipe.set(direction);
          scheduleOnRN(dismiss);
        })
        .onFinalize(() => {
          // After a successful swipe the toast stays where the finger left it, and the exit goes
          // on from there. Springing back would compete with the exit animation for the same
          // values.
          if (swipe.get()) return;
          translateX.set(withSpring(0, FOLLOW));
          translateY.set(withSpring(0, FOLLOW));
          scheduleOnRN(setInteracting, false);
        }),
    [isVisible, dismiss, setInteracting, swipe, translateX, translateY],
  );

  const style = useAnimatedStyle(() => {
    // With a height of 70 and a lift of 84, the entrance starts at 154 - 84 = 70, one card height
    // below the resting edge, and ends at 0 - 84 = -84, which is 84 px above it.
    const distanceBelow = (1 - entrance.get()) * (cardHeight.get() + lift.get());
    return {
      opacity: opacity.get(),
      transform: [
        { translateX: translateX.get() },
        { translateY: translateY.get() + distanceBelow - lift.get() },
      ],
    };
  });

  return { pan, style, cardHeight };
}
