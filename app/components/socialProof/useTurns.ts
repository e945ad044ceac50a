import { useEffect, useEffectEvent } from 'react';
import { useReducedMotion } from '~/component-library';

export const SLIDE_MS = 400;
const START_MS = 500;
const STAY_MS = 3000;

interface Moves {
  leave: () => void;
  /** Shows the next item. */
  enter: () => void;
}

/**
 * Controls the timing of a card that shows several items in turn. With reduced motion, the first
 * item stays.
 */
export function useTurns(moves: Moves): void {
  const isStill = useReducedMotion();
  const move = useEffectEvent((way: keyof Moves) => moves[way]());
  useEffect(() => {
    if (isStill) return undefined;
    const leave = () => {
      move('leave');
      timer = setTimeout(enter, SLIDE_MS);
    };
    const enter = () => {
      move('enter');
      timer = setTimeout(leave, SLIDE_MS + STAY_MS);
    };
    let timer = setTimeout(leave, START_MS);
    return () => clearTimeout(timer);
  }, [isStill]);
}
