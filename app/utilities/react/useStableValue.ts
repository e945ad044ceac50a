import { useState } from 'react';
import { equalByValue } from '~/utilities/values/equalByValue';

/**
 * Returns the same object as long as its content is equal, even if the screen creates a new one in
 * each render.
 */
export function useStableValue<Value extends object | undefined>(value: Value): Value {
  const [kept, setKept] = useState(value);
  if (equalByValue(kept, value)) return kept;
  setKept(value);
  return value;
}
