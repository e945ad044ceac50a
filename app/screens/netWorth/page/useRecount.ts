import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useBusy } from '~/utilities/react/useBusy';
import { useScreenLoader } from './useScreenLoader';

/**
 * Returns the data of a page on which the user can include accounts in net worth or exclude them.
 * After such a change, `isRecounting` is true until the new history has loaded.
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
