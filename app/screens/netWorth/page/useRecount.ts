import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useBusy } from '~/utilities/react/useBusy';
import { useScreenLoader } from './useScreenLoader';

/**
 * For a page whose switches change what counts. Its rows and totals follow at once, but the history
 * is added up by the service: until that has answered, it would be compared with other totals.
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
