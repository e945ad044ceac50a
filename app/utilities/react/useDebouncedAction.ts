import { useEffect, useEffectEvent, useState } from 'react';

/** Acts on the last of several calls. What is still waiting ends with the screen. */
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
