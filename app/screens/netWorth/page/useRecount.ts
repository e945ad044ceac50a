import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useBusy } from '~/utilities/react/useBusy';
import { useScreenLoader } from './useScreenLoader';

/**
 * Manages the data of a page whose switches include or exclude accounts. The totals change at once,
 * but the backend must recalculate the history. During this time, `isRecounting` is true, because
 * the new totals must not be compared with the old history.
 */
export function useRecount<Data>({ data, previousData, fetching, stale }: QueryState<Data>) {
  const [isSwitching, runChange] = useBusy();
  const [wasRecounting, setWasRecounting] = useState(false);
  const isAsking = fetching || stale;
  const isRecounting = isSwitching || (isAsking && (wasRecounting || (!data && !!previousData)));
  if (isRecounting !== wasRecounting) setWasRecounting(isRecounting);
  const isLoading = useScreenLoader(isAsking && !isRecounting);
  return { data: data ?? previousData, isLoading, isRecounting, runChange };
}
