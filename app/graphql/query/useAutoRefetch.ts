import { useEffect, useRef } from 'react';
import type { QueryState } from './QueryState';

const INTERVAL_MS = 10_000;

/** Asks again where a query has ended without data although there should be some. */
export function useAutoRefetch(
  { data, fetching, stale }: QueryState,
  isAllowed: boolean,
  execute: () => void,
): void {
  const lastRefetchAt = useRef(-Infinity);
  const isEmpty = data === undefined || data === null;
  const shouldRefetch = isAllowed && stale && !fetching && isEmpty;

  useEffect(() => {
    const now = Date.now();
    if (!shouldRefetch || now - lastRefetchAt.current < INTERVAL_MS) return;
    lastRefetchAt.current = now;
    execute();
  }, [shouldRefetch, execute]);
}
