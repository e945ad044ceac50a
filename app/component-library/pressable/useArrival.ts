import { useLayoutEffect, useRef } from 'react';
import { noteArrival } from './arrivals';

/** For steps, questions or cards that take each other's place on one page: give it the one shown. */
export function useArrival(shown: unknown): void {
  const last = useRef(shown);
  useLayoutEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    noteArrival();
  }, [shown]);
}
