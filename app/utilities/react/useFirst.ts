import { useState } from 'react';

/**
 * Returns the first value that is available, and ignores later ones. A form, for example, begins
 * with this value.
 */
export function useFirst<Value extends object>(value: Value | null | undefined): Value | null {
  const [first, setFirst] = useState(value ?? null);
  if (first || !value) return first;
  setFirst(value);
  return value;
}
