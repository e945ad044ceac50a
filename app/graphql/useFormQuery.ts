import type { AnyVariables } from '@urql/core';
import { useMemo, useState } from 'react';
import type { QueryState } from './query/QueryState';
import { useHandleQueryError } from './query/useHandleQueryError';
import { type RefetchQuery, useQuery, type UseQueryOptions } from './useQuery';

/**
 * `useQuery` for forms that change existing data. Returns no `data` before the service has
 * responded, because saving cached values could undo changes by others. Query only the fields of
 * the form, because the user waits for them.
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
  // Ignores stale data, which another page may have loaded earlier. The form waits for the response
  // to its own request.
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
