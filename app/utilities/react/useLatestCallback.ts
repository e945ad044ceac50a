import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * Returns a function that stays the same, but always runs the latest handler. Use it for the props
 * of memoized components.
 */
export function useLatestCallback<Values extends unknown[]>(
  handler: (...values: Values) => void,
): (...values: Values) => void {
  const latest = useLatest(handler);
  return useCallback((...values: Values) => latest.current(...values), [latest]);
}
