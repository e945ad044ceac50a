import { useEffect, useEffectEvent, type DependencyList } from 'react';

/** Runs the effect once its inputs have not changed for `delay` milliseconds. */
export function useDebouncedEffect(effect: () => void, inputs: DependencyList, delay = 50): void {
  const run = useEffectEvent(effect);
  useEffect(() => {
    const timer = setTimeout(run, delay);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-deps
  }, [delay, ...inputs]);
}
