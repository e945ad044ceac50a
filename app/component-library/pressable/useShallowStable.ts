import { useState } from 'react';

function isShallowEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.is(one[key as keyof typeof one], other[key as keyof typeof other]))
  );
}

/**
 * Returns the same object as long as its fields stay the same, so that memoized views can skip a
 * render.
 */
export function useShallowStable<Value>(value: Value): Value {
  const [kept, setKept] = useState(value);
  if (isShallowEqual(kept, value)) return kept;
  setKept(value);
  return value;
}
