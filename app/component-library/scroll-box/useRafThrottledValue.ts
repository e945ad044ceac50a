import { useEffect, useState } from 'react';

/** Returns a value one frame late, so that several changes within a frame cause only one render. */
export function useRafThrottledValue<Value>(value: Value, initialValue: Value = value): Value {
  const [held, setHeld] = useState(initialValue);
  useEffect(() => {
    const request = requestAnimationFrame(() => setHeld(() => value));
    return () => cancelAnimationFrame(request);
  }, [value]);
  return held;
}
