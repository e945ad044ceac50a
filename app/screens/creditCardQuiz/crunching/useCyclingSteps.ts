/*
 * Drives the list by stepping an index: each finished spring raises it, which starts the next one.
 * On the last index the list leaves, the closing row rises and the top fade goes away together.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useTimeout } from '~/utilities/react/useTimeout';

const WHOLE_MS = 9000;

const spring = (value: Animated.Value, toValue: number, delay = 0, speed = 12) =>
  Animated.spring(value, { toValue, delay, speed, useNativeDriver: Platform.OS !== 'web' });

/** Animates a list whose rows move up and disappear one by one. */
export function useCyclingSteps(count: number, onReachedEnd: () => void) {
  // Kept in state so that the same animated values survive each render.
  const [values] = useState(() => ({
    progress: new Animated.Value(0),
    lift: new Animated.Value(0),
    closingOpacity: new Animated.Value(1),
    fadeOpacity: new Animated.Value(1),
  }));
  const [index, setIndex] = useState(0);
  const isFinishing = index === count - 1;
  const stepMs = WHOLE_MS / count;

  useEffect(() => {
    // Needs a count of at least 2, or this divides by zero. For four rows progress goes 0, 1/3,
    // 2/3 and finally 4/3, which pushes the last row out as well.
    const perStep = 1 / (count - 1);
    const move = isFinishing
      ? Animated.parallel([
          spring(values.fadeOpacity, 0, stepMs, 24),
          spring(values.progress, count * perStep, stepMs),
          spring(values.lift, 1, stepMs),
        ])
      : spring(values.progress, index * perStep, index === 0 ? 0 : stepMs);
    // Stopping a spring reports finished as false, so the cleanup never advances the index.
    move.start(({ finished }) => finished && !isFinishing && setIndex(index + 1));
    return () => move.stop();
  }, [count, index, isFinishing, stepMs, values]);

  // For four rows a step is 2250 ms, so the end comes 4500 ms after the last index is reached.
  useTimeout(
    () => {
      spring(values.closingOpacity, 0).start();
      onReachedEnd();
    },
    isFinishing ? 2 * stepMs : null,
  );
  return values;
}
