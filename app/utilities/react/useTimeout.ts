import { useEffect, useEffectEvent } from 'react';

/** Runs once, `ms` after it was last changed, unless the screen has gone. Null waits. */
export function useTimeout(run: () => void, ms: number | null): void {
  const fire = useEffectEvent(run);
  useEffect(() => {
    if (ms === null) return undefined;
    const timer = setTimeout(() => fire(), ms);
    return () => clearTimeout(timer);
  }, [ms]);
}
