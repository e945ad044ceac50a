import { useInsertionEffect, useRef } from 'react';

/**
 * Returns a ref to the latest value. A handler that is created only once can read the current value
 * from it.
 */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const ref = useRef(value);
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
