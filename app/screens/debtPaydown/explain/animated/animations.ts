/*
 * Drives the timed animations of the explainer screens with Reanimated shared values. Sequences
 * play through `useSequencedAnimation`; single movements go through
 * `useSharedValueWithAnimationDefaults`, which the slide, fade, ring and plain counter hooks run
 * from 0 to 1. The hooks for single movements also return a `duration` that includes the delay, so
 * a caller can tell when the movement ends. Counters copy the shared value into React state,
 * because text rendered by React can't read it directly.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '~/component-library';

export const ANIMATION_INITIAL_DELAY = 500;
export const ANIMATION_DURATION = 500;
/**
 * The delay in ms before the ring and the amount in it change. By then, the example transaction
 * that causes the change is visible.
 */
export const MOVE_DELAY = ANIMATION_INITIAL_DELAY + ANIMATION_DURATION + 200;
/**
 * Works out to 1200 + 500 + 500 = 2200 ms, so the second row waits until 500 ms after a
 * default-length ring movement has ended.
 */
export const SECOND_ROW_DELAY = MOVE_DELAY + ANIMATION_DURATION + 500;

interface Sequence {
  initialValue?: number;
  /** Each delay starts when the previous step ends. */
  steps: { toValue: number; delay?: number; duration?: number }[];
}

interface Movement {
  fromValue?: number;
  toValue: number;
  delay?: number | undefined;
}

const useEasing = () => useTheme().motion.easing('qz-motion-easing-rise-subtle');

/** Plays the steps once. Later changes to `steps` have no effect. */
export function useSequencedAnimation({ initialValue = 0, steps }: Sequence): SharedValue<number> {
  const value = useSharedValue(initialValue);
  const easing = useEasing();
  const play = useEffectEvent(() =>
    value.set(
      withSequence(
        ...steps.map(({ toValue, delay = 0, duration = ANIMATION_DURATION }) =>
          withDelay(delay, withTiming(toValue, { duration, easing })),
        ),
      ),
    ),
  );
  const hasSteps = steps.length > 0;
  // Depends only on whether there are steps, so a caller may pass a new array on each render
  // without restarting the sequence. An empty list that is filled later still plays.
  useEffect(() => {
    if (hasSteps) play();
  }, [hasSteps]);
  return value;
}

export function useSharedValueWithAnimationDefaults({
  fromValue = 0,
  toValue,
  delay = 0,
}: Movement) {
  const sharedValue = useSharedValue(fromValue);
  const easing = useEasing();
  // A new target, delay or easing starts another animation from wherever the value is now.
  // `fromValue` counts only on the first render.
  useEffect(() => {
    sharedValue.set(
      withDelay(delay, withTiming(toValue, { duration: ANIMATION_DURATION, easing })),
    );
  }, [sharedValue, toValue, delay, easing]);
  return { sharedValue, duration: ANIMATION_DURATION + delay };
}

function useDisplayValue(value: SharedValue<number>, initialValue: number): number {
  const [displayValue, setDisplayValue] = useState(initialValue);
  // The reaction runs on the UI thread, so the state setter has to be scheduled back onto the
  // React Native thread.
  useAnimatedReaction(
    () => value.get(),
    (current) => scheduleOnRN(setDisplayValue, current),
  );
  return displayValue;
}

export function useSequencedCounterAnimation(sequence: Sequence) {
  const progress = useSequencedAnimation(sequence);
  return { displayValue: useDisplayValue(progress, sequence.initialValue ?? 0), progress };
}

/**
 * Animates a 0 to 1 progress and interpolates from it: from 200 to 50, progress 0.5 shows 200 -
 * 150 * 0.5 = 125. A later change of `toValue` shows without a new count, because the animated
 * target stays 1.
 */
export function useCounterAnimation({ fromValue = 0, toValue, delay }: Movement) {
  const { sharedValue, duration } = useSharedValueWithAnimationDefaults({ toValue: 1, delay });
  return {
    displayValue: fromValue + (toValue - fromValue) * useDisplayValue(sharedValue, 0),
    duration,
  };
}

export function useSlideUpFadeIn({
  delay,
  translateY = 40,
}: {
  delay?: number | undefined;
  translateY?: number;
}) {
  const { sharedValue, duration } = useSharedValueWithAnimationDefaults({ toValue: 1, delay });
  // With the default offset of 40, progress 0.25 gives opacity 0.25 and a position 30 below the
  // final one.
  const style = useAnimatedStyle(() => ({
    opacity: sharedValue.get(),
    transform: [{ translateY: translateY * (1 - sharedValue.get()) }],
  }));
  return { style, duration };
}

export const useFadeIn = ({ delay }: { delay?: number }) =>
  useSlideUpFadeIn({ delay, translateY: 0 });

export function useRingDrawIn({ delay }: { delay?: number }) {
  const { sharedValue, duration } = useSharedValueWithAnimationDefaults({ toValue: 1, delay });
  return { strokeProgress: sharedValue, duration };
}
