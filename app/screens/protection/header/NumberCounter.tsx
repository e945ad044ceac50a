/*
 * Counts in a straight line from the last number shown to a new `value` and lets `render` display
 * each step.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useReducedMotion } from '~/component-library';

const DURATION_MS = 1200;

/** Animates a number from its previous value to the new one. */
export function NumberCounter({
  value,
  render,
}: {
  value: number;
  render: (shown: number) => ReactNode;
}) {
  const isReducedMotion = useReducedMotion();
  const [shown, setShown] = useState(value);
  // Holds the last number reached, so a change in the middle of an animation continues from there
  // instead of jumping.
  const reached = useRef(value);

  useEffect(() => {
    const [from, start] = [reached.current, Date.now()];
    if (from === value) return undefined;
    let frame = requestAnimationFrame(function step() {
      const way = isReducedMotion ? 1 : Math.min(1, (Date.now() - start) / DURATION_MS);
      // From 0 to 62, half of the time gives 31. The last step uses `value` itself, so no rounding
      // error remains.
      reached.current = way === 1 ? value : from + (value - from) * way;
      setShown(reached.current);
      if (way < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [value, isReducedMotion]);

  return render(isReducedMotion ? value : shown);
}
