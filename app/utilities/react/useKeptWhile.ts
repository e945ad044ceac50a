import { useState } from 'react';

/** Returns the value. While `isKept` is true, the last value is returned instead of a new one. */
export function useKeptWhile<Value>(isKept: boolean, value: Value): Value {
  const [kept, setKept] = useState({ value });
  if (isKept || kept.value === value) return kept.value;
  setKept({ value });
  return value;
}
