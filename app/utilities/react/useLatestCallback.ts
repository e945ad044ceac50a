import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * Returns a function that stays the same, but always runs the latest handler. Pass it to memoized
 * components, because a new function would make them render again.
 */
export function useLatestCallback<Values extends unknown[]>(
  handler: (...values: Values) => void,
): (...values: Values) => void {
  const latest = useLatest(handler);
  return useCallback((...values: Values) => latest.current(...values), [latest]);
}
