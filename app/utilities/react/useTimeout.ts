import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `run` once, after `ms` milliseconds. A new `ms` restarts the timer, and null stops it.
 * Nothing runs after the screen has closed.
 */
export function useTimeout(run: () => void, ms: number | null): void {
  const fire = useEffectEvent(run);
  useEffect(() => {
    if (ms === null) return undefined;
    const timer = setTimeout(() => fire(), ms);
    return () => clearTimeout(timer);
  }, [ms]);
}
