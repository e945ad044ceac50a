import { useState } from 'react';

/** A value that stays as it was for as long as the condition holds. */
export function useKeptWhile<Value>(isKept: boolean, value: Value): Value {
  const [kept, setKept] = useState({ value });
  if (isKept || kept.value === value) return kept.value;
  setKept({ value });
  return value;
}
