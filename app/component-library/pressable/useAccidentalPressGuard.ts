import { useLayoutEffect, useRef } from 'react';
import { blockAccidentalPresses } from './accidentalPresses';

/**
 * Blocks accidental taps whenever `shown` changes. For steps, questions or cards that replace each
 * other on one page.
 */
export function useAccidentalPressGuard(shown: unknown): void {
  const last = useRef(shown);
  useLayoutEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    blockAccidentalPresses();
  }, [shown]);
}
