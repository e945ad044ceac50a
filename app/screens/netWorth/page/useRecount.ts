import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useBusy } from '~/utilities/react/useBusy';
import { useScreenLoader } from './useScreenLoader';

/**
 * Returns the state of a page on which the user can include or exclude accounts. While
 * `isRecounting` is true, the history does not match the new totals yet.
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
