import { useState } from 'react';
import { equalByValue } from './equalByValue';

/** The same value as long as its content stays equal, however often a screen builds it anew. */
export function useStableCopy<Value extends object>(value: Value): Value {
  const [kept, setKept] = useState(value);
  if (equalByValue(kept, value)) return kept;
  setKept(value);
  return value;
}
