/*
 * Provides an overlay with confetti and two functions that control it through a ref. Losing focus
 * stops the confetti with a fade, and gaining focus starts it if the caller asked for that. If the
 * ref is empty while the screen is mounted, the functions log a message and do nothing else.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { logger } from '~/utilities/logger/logger';
import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';
import { Confetti, type ConfettiHandle } from './Confetti';

interface Options {
  /** Whether confetti starts each time the screen gains focus. */
  startImmediately?: boolean | undefined;
  colors?: readonly ColorName[] | undefined;
}

/**
 * Controls confetti over the whole screen. The screen must render `confettiNode`. Start the
 * confetti only if `useReducedMotion` returns false, because some users turn off animations.
 */
export function useConfetti({ startImmediately = false, colors }: Options = {}) {
  const confetti = useRef<ConfettiHandle>(null);
  const isShown = useRef(false);
  const { width, height } = useWindowDimensions();

  // Must stay above `useFocusEffect`, because React runs a component's effects in order. The flag
  // is then set before the first focus starts confetti. On unmount it is cleared before
  // `stopConfetti` runs, which therefore returns without logging that the generator is missing.
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const startConfetti = useCallback(() => {
    if (!isShown.current) return;
    if (confetti.current) confetti.current.start();
    else {
      logger.info(
        'startConfetti called before the generator was ready. Did you mount the component?',
      );
    }
  }, []);

  const stopConfetti = useCallback(() => {
    if (!isShown.current) return;
    if (confetti.current) confetti.current.stop({ fade: 'remaining' });
    else {
      logger.info(
        'stopConfetti called but the generator was not present. Did you mount the component?',
      );
    }
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (startImmediately) startConfetti();
      return stopConfetti;
    }, [startImmediately, startConfetti, stopConfetti]),
  );

  const confettiNode = useMemo(
    () => (
      <Box
        style={[styles.overlay, { width, height }]}
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      >
        <Confetti ref={confetti} colors={colors} />
      </Box>
    ),
    [colors, width, height],
  );
  return { startConfetti, stopConfetti, confettiNode };
}

/**
 * `zIndex` puts the overlay on top of its siblings, and Android also needs `elevation` for this.
 * `pointerEvents` lets touches through to the screen below.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 999_999,
    elevation: 999_999,
    pointerEvents: 'none',
  },
});
