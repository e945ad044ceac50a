import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Returns a function that runs only the last of several calls, after a pause of `ms`. A waiting
 * call is dropped when the screen closes.
 */
export function useDebouncedAction<Value>(run: (value: Value) => void, ms: number) {
  const [call, setCall] = useState<{ value: Value } | null>(null);
  const fire = useEffectEvent(run);
  useEffect(() => {
    if (!call) return undefined;
    const timer = setTimeout(() => fire(call.value), ms);
    return () => clearTimeout(timer);
  }, [call, ms]);
  return (value: Value) => setCall({ value });
}
