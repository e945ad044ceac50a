import { useEffect, useEffectEvent, type DependencyList } from 'react';

/** Waits until the inputs have not changed for `delay` milliseconds, and then runs the effect. */
export function useDebouncedEffect(effect: () => void, inputs: DependencyList, delay = 50): void {
  const run = useEffectEvent(effect);
  useEffect(() => {
    const timer = setTimeout(run, delay);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-deps
  }, [delay, ...inputs]);
}
