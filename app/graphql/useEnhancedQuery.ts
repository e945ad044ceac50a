import type { AnyVariables } from '@urql/core';
import { useCallback, useState } from 'react';
import type { QueryState } from './query/QueryState';
import { useQuery, type RefetchQuery, type UseQueryOptions } from './useQuery';

export interface EnhancedQueryState<Data, Variables extends AnyVariables> extends QueryState<
  Data,
  Variables
> {
  /**
   * True from a call of the refetch function until the response, for the spinner of
   * pull-to-refresh.
   */
  refetching: boolean;
  /** Whether the next page is loading. */
  paginating: boolean;
}

export type UseEnhancedQueryOptions<Data, Variables extends AnyVariables> = UseQueryOptions<
  Data,
  Variables
> & {
  /** The name of the variable that contains the paging cursor. */
  paginationVariableName?: string;
};

/** `useQuery` for lists that have pull-to-refresh and load more items at their end. */
export function useEnhancedQuery<Data, Variables extends AnyVariables>({
  paginationVariableName,
  ...options
}: UseEnhancedQueryOptions<Data, Variables>): [EnhancedQueryState<Data, Variables>, RefetchQuery] {
  const [state, refetchQuery] = useQuery<Data, Variables>(
    options as UseQueryOptions<Data, Variables>,
  );
  const [refetching, setRefetching] = useState(false);
  const { fetching, stale } = state;
  if (refetching && !fetching) setRefetching(false);

  const refetch = useCallback<RefetchQuery>(
    (context) => {
      refetchQuery(context);
      setRefetching(true);
    },
    [refetchQuery],
  );

  const variables = options.variables as Record<string, unknown> | undefined;
  const cursor = paginationVariableName ? variables?.[paginationVariableName] : undefined;
  const paginating = stale && cursor !== undefined && cursor !== null;
  return [{ ...state, refetching: refetching && fetching, paginating }, refetch];
}
