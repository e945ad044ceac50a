import type { AnyVariables } from '@urql/core';
import { useMemo, useState } from 'react';
import type { QueryState } from './query/QueryState';
import { useHandleQueryError } from './query/useHandleQueryError';
import { type RefetchQuery, useQuery, type UseQueryOptions } from './useQuery';

/**
 * `useQuery` for a form that changes what is there. It has no `data` until the service has answered
 * since the form was opened: saving what the phone knew would take back what others have changed.
 * Ask for no more than the form holds, since the user waits for it.
 */
export function useFormQuery<Data, Variables extends AnyVariables>({
  isEssential = true,
  ...options
}: Omit<UseQueryOptions<Data, Variables>, 'requestPolicy'>): [
  QueryState<Data, Variables>,
  RefetchQuery,
] {
  const [state, refetch] = useQuery({
    ...options,
    requestPolicy: 'network-only',
  } as UseQueryOptions<Data, Variables>);
  const [readKey, setReadKey] = useState<number>();
  const { data, error, fetching, stale, operation } = state;
  // The page beneath may have asked the same: its answer comes first, as a stale one.
  const isAnswer = Boolean(data) && !error && !fetching && !stale;
  if (isAnswer && operation?.key !== readKey) setReadKey(operation?.key);
  const isRead = isAnswer || (operation !== undefined && operation.key === readKey);
  const read = useMemo(
    () => (isRead ? state : { ...state, data: undefined, fetching: state.fetching || state.stale }),
    [isRead, state],
  );
  useHandleQueryError(read, isEssential);
  return [read, refetch];
}
