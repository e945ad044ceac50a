import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useBusy } from '~/utilities/react/useBusy';
import { useScreenLoader } from './useScreenLoader';

/**
 * For a page with switches that change which accounts count. The totals change at once, but the
 * service must recalculate the history. Until then, the new totals must not be compared with the
 * old history.
 */
export function useRecount<Data>({ data, previousData, fetching, stale }: QueryState<Data>) {
  const [isSwitching, recount] = useBusy();
  const [wasRecounting, setWasRecounting] = useState(false);
  const isAsking = fetching || stale;
  const isRecounting = isSwitching || (isAsking && (wasRecounting || (!data && !!previousData)));
  if (isRecounting !== wasRecounting) setWasRecounting(isRecounting);
  const isLoading = useScreenLoader(isAsking && !isRecounting);
  return { data: data ?? previousData, isLoading, isRecounting, recount };
}
