import { useEffect, useRef } from 'react';
import type { QueryState } from './QueryState';

const INTERVAL_MS = 10_000;

/**
 * Repeats a query that is marked as `stale`, but has no data and is not loading. Its screen would
 * otherwise stay empty.
 */
export function useAutoRefetch(
  { data, fetching, stale }: QueryState,
  isAllowed: boolean,
  execute: () => void,
): void {
  const lastRefetchAt = useRef(-Infinity);
  const isEmpty = data === undefined || data === null;
  const shouldRefetch = isAllowed && stale && !fetching && isEmpty;

  useEffect(() => {
    if (!shouldRefetch) return undefined;
    const refetch = () => {
      lastRefetchAt.current = Date.now();
      execute();
    };
    const waitMs = lastRefetchAt.current + INTERVAL_MS - Date.now();
    if (waitMs <= 0) return refetch();
    const timer = setTimeout(refetch, waitMs);
    return () => clearTimeout(timer);
  }, [shouldRefetch, execute]);
}
