import { useCallback } from 'react';
import { useLatest } from './useLatest';

/** One function for the component's life, which runs the newest handler: for memoized children. */
export function useLatestCallback<Values extends unknown[]>(
  handler: (...values: Values) => void,
): (...values: Values) => void {
  const latest = useLatest(handler);
  return useCallback((...values: Values) => latest.current(...values), [latest]);
}
