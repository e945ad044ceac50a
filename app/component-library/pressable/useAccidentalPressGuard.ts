import { useLayoutEffect, useRef } from 'react';
import { blockAccidentalPresses } from './accidentalPresses';

/**
 * Blocks accidental taps for a moment whenever `shown` changes. Use this hook if steps, questions
 * or cards replace each other on one page.
 */
export function useAccidentalPressGuard(shown: unknown): void {
  const last = useRef(shown);
  useLayoutEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    blockAccidentalPresses();
  }, [shown]);
}
