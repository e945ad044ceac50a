import type {
  AnyVariables,
  GraphQLRequestParams,
  OperationContext,
  RequestPolicy,
} from '@urql/core';
import { useCallback, useMemo } from 'react';
import { useStableValue } from '~/utilities/react/useStableValue';
import type { QueryState } from './query/QueryState';
import { useAutoRefetch } from './query/useAutoRefetch';
import { useHandleQueryError } from './query/useHandleQueryError';
import { useRetry } from './query/useRetry';
import { useQueryState } from './query/useQueryState';
import { useTrackQueryInDatadog } from './query/useTrackQueryInDatadog';

export type UseQueryOptions<
  Data = unknown,
  Variables extends AnyVariables = AnyVariables,
> = GraphQLRequestParams<Data, Variables> & {
  requestPolicy?: RequestPolicy;
  /** If true, the query runs only on a refetch. */
  pause?: boolean;
  context?: Partial<OperationContext>;
  /**
   * For data that the page can't do without. If the query fails and there is no data yet, the
   * nearest error boundary replaces the page.
   */
  isEssential?: boolean;
  /**
   * Whether to repeat the query if it is marked as `stale`, but has no data and is not loading.
   * Defaults to true.
   */
  autoRefetch?: boolean;
};

/**
 * Runs the query again. Asks the service and not the cache, unless `options` has another request
 * policy.
 */
export type RefetchQuery = (options?: Partial<OperationContext>) => void;

/**
 * Runs a query for a screen, which sees cached data on its first render. If the content of
 * `variables` changes, the query runs again. Until its response arrives, the old data is in
 * `previousData`, not in `data`.
 */
export function useQuery<Data, Variables extends AnyVariables>({
  query,
  variables,
  requestPolicy,
  pause = false,
  context,
  isEssential = false,
  autoRefetch = true,
}: UseQueryOptions<Data, Variables>): [QueryState<Data, Variables>, RefetchQuery] {
  const stableVariables = useStableValue(variables ?? {});
  const stableContext = useStableValue({ ...context, ...(requestPolicy && { requestPolicy }) });
  const args = useMemo(
    () => ({ query, variables: stableVariables, context: stableContext, pause }),
    [query, stableVariables, stableContext, pause],
  );
  const [answer, execute] = useQueryState(args);
  // After a failed refresh, the screen keeps its old data.
  const state = useMemo(
    () => (answer.outdatedData === undefined ? answer : { ...answer, data: answer.outdatedData }),
    [answer],
  );
  useTrackQueryInDatadog(args, state);
  useHandleQueryError(state, isEssential);

  const refetchQuery = useCallback<RefetchQuery>(
    (options) => execute({ requestPolicy: 'network-only', ...options }),
    [execute],
  );
  // The cache does not repeat a query that ended without data or with an error, so these hooks do.
  useAutoRefetch(state, autoRefetch && !pause, refetchQuery);
  useRetry(pause || answer.data ? undefined : answer.error, refetchQuery);
  return [state as QueryState<Data, Variables>, refetchQuery];
}
