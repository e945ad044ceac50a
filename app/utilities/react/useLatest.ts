import { useInsertionEffect, useRef } from 'react';

/** Returns a ref to the latest value, for handlers that must stay the same function. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const ref = useRef(value);
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
