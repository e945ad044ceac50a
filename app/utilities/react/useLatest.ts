import { useInsertionEffect, useRef } from 'react';

/** The newest value, for handlers that must keep their identity. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const ref = useRef(value);
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
