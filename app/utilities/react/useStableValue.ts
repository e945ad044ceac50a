import { useState } from 'react';
import { equalByValue } from '~/utilities/values/equalByValue';

/** The same value as long as its content stays equal, however often a screen builds it anew. */
export function useStableValue<Value extends object | undefined>(value: Value): Value {
  const [kept, setKept] = useState(value);
  if (equalByValue(kept, value)) return kept;
  setKept(value);
  return value;
}
