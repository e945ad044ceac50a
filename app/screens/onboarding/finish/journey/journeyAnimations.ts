/*
 * Holds the animation hooks of the journey screens, which turn React state into animated styles
 * and shared values. Durations come from one helper, so reduced motion shortens them in one place.
 * Where a state change has to follow an animation, a timer of matching length triggers it instead
 * of an animation callback, so the two times must be kept in step.
 */
import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useMediaQueries, useReducedMotion, useTheme } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

const PHONE_INTRO_DELAY_MS = 800;
const UI_AFTER_PHONE_INTRO_DELAY_MS = 300;

/**
 * A duration of 300 gives 180 ms, while 150 would give 90 and is raised to 120. Even a duration of
 * 0 gives 120.
 */
const copyCrossfadeDurationMs = (duration: number) => Math.max(120, Math.floor(duration * 0.6));

/** With reduced motion, all animations take no time. */
function useMotion() {
  const { motion } = useTheme();
  const isStill = useReducedMotion();
  return { motion, isStill, duration: isStill ? 0 : motion.duration('qz-motion-duration-subtle') };
}

/** The drawing of a phone swings in first. Then the text and buttons appear. */
export function useDashboardBreakdownIntroAnimation() {
  const { motion, isStill, duration } = useMotion();
  // With a duration of 300, the phone moves from 800 to 1100 ms, the controls fade in from 1400 ms
  // and accept presses at 1700 ms.
  const uiDelay = PHONE_INTRO_DELAY_MS + duration + UI_AFTER_PHONE_INTRO_DELAY_MS;
  // Under reduced motion the values start at their targets, so the delayed animations change
  // nothing.
  const introProgress = useSharedValue(isStill ? 1 : 0);
  const uiOpacity = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    const easing = motion.easing('qz-motion-easing-expand-emphasized');
    introProgress.set(withDelay(PHONE_INTRO_DELAY_MS, withTiming(1, { duration, easing })));
    uiOpacity.set(withDelay(uiDelay, withTiming(1, { duration, easing: Easing.linear })));
  }, [introProgress, uiOpacity, uiDelay, duration, motion]);

  const [isIntroUiInteractive, setIsInteractive] = useState(isStill);
  useTimeout(() => setIsInteractive(true), uiDelay + duration);
  const uiAnimatedStyle = useAnimatedStyle(() => ({ opacity: uiOpacity.get() }));
  return { isIntroUiInteractive, introProgress, uiAnimatedStyle };
}

export function useDashboardBreakdownZoomScrollAnimation(isZoomed: boolean, offset: number) {
  const { motion, duration } = useMotion();
  const zoomProgress = useSharedValue(0);
  const mockupTranslateY = useSharedValue(0);
  // Zoom and scroll share one timing and therefore move together. A new target during a running
  // animation continues from the current value.
  useEffect(() => {
    const zoomTiming = { duration, easing: motion.easing('qz-motion-easing-expand-subtle') };
    zoomProgress.set(withTiming(isZoomed ? 1 : 0, zoomTiming));
    mockupTranslateY.set(withTiming(-offset, zoomTiming));
  }, [zoomProgress, mockupTranslateY, isZoomed, offset, duration, motion]);
  const mockupStackAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: mockupTranslateY.get() }],
  }));
  return { zoomProgress, mockupStackAnimatedStyle };
}

/**
 * The old text fades out before the new text fades in. Another tap on "Continue" during this time
 * does not skip a step.
 */
export function useDashboardBreakdownStepTransition(setStep: (step: number) => void) {
  const { isStill, duration: subtle } = useMotion();
  const duration = copyCrossfadeDurationMs(subtle);
  const [nextStep, setNextStep] = useState<number | null>(null);
  useTimeout(
    () => {
      // The step and the marker change in one callback, so the new text arrives together with the
      // fade-in.
      if (nextStep !== null) setStep(nextStep);
      setNextStep(null);
    },
    nextStep === null ? null : duration,
  );
  const opacity = nextStep === null ? 1 : 0;
  const copyStyle = useAnimatedStyle(() => ({
    opacity: withTiming(opacity, { duration, easing: Easing.linear }),
  }));
  // Under reduced motion `nextStep` stays null, so the opacity remains 1 and the 120 ms minimum
  // does not delay the step.
  return {
    copyStyle,
    nextStep,
    advanceStep: isStill ? setStep : (step: number) => setNextStep(step),
  };
}

export function useJourneyRevealAnimation({ surfaceReady }: { surfaceReady: boolean }) {
  const { motion, duration } = useMotion();
  // The footer comes up from 18% of the screen height below, limited to 100 to 160 px: a height of
  // 844 gives 152, 500 gives 100 and 1000 gives 160.
  const rise = Math.min(160, Math.max(100, 0.18 * useMediaQueries().screenHeight));
  const progress = useSharedValue(0);
  useEffect(() => {
    const easing = motion.easing('qz-motion-easing-expand-subtle');
    // Until the surface is ready, progress stays at 0, which keeps the footer transparent and
    // shifted down.
    if (surfaceReady) progress.set(withTiming(1, { duration, easing }));
  }, [progress, surfaceReady, duration, motion]);
  const footerAnimatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * rise }],
  }));
  return { footerAnimatedStyle };
}
