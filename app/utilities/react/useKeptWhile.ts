import { useState } from 'react';

/**
 * Returns `value`, but ignores its changes while `isKept` is true. For example, a screen keeps
 * showing its old data while it loads new data.
 */
export function useKeptWhile<Value>(isKept: boolean, value: Value): Value {
  const [kept, setKept] = useState({ value });
  if (isKept || kept.value === value) return kept.value;
  setKept({ value });
  return value;
}
