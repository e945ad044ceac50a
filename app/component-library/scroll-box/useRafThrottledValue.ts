import { useEffect, useState } from 'react';

/** Hands a value on one frame late, so that several changes within a frame draw only once. */
export function useRafThrottledValue<Value>(value: Value, initialValue: Value = value): Value {
  const [held, setHeld] = useState(initialValue);
  useEffect(() => {
    const request = requestAnimationFrame(() => setHeld(() => value));
    return () => cancelAnimationFrame(request);
  }, [value]);
  return held;
}
