/*
 * Turns theme motion tokens into duration and easing pairs for the journey card, and turns a
 * shared visibility value into the style that collapses the card's body.
 */
import { useMemo } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type EasingToken, useTheme } from '~/component-library';

/**
 * The height limit at full visibility; at a visibility of 0.5 it is 800 px. Because the overflow
 * is hidden, a taller body would be cut off even when expanded.
 */
const MAX_CONTENT_HEIGHT_PX = 1600;

function useMotion(easing: EasingToken, durationOf: (subtle: number) => number) {
  const { motion } = useTheme();
  const duration = durationOf(motion.duration('qz-motion-duration-subtle'));
  // Keeps the same object between renders until the theme's motion or the duration changes.
  return useMemo(() => ({ duration, easing: motion.easing(easing) }), [duration, easing, motion]);
}

/**
 * Uses a fixed duration in place of the theme's, so only the easing follows the theme here.
 */
export const useJourneyCardSkipBodyMotion = () =>
  useMotion('qz-motion-easing-revolve-subtle', () => 700);

export const useJourneyCardRevealBodyExpandMotion = () =>
  useMotion('qz-motion-easing-expand-subtle', (subtle) => subtle);

export const useHeaderFadeMotion = () =>
  useMotion('qz-motion-easing-revolve-subtle', (subtle) => Math.round(subtle / 2));

/** Returns the style of the card's body, for a visibility from 0 (collapsed) to 1 (expanded). */
export const useJourneyCardBodyCollapseAnimatedStyle = (visibility: SharedValue<number>) =>
  useAnimatedStyle(() => ({
    opacity: visibility.get(),
    maxHeight: visibility.get() * MAX_CONTENT_HEIGHT_PX,
    overflow: 'hidden',
  }));
