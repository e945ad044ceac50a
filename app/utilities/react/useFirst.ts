import { useState } from 'react';

/** The first value that there is: a form begins with it, whatever comes later. */
export function useFirst<Value extends object>(value: Value | null | undefined): Value | null {
  const [first, setFirst] = useState(value ?? null);
  if (first || !value) return first;
  setFirst(value);
  return value;
}
