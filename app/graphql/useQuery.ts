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
  /** While true the query doesn't run by itself. */
  pause?: boolean;
  context?: Partial<OperationContext>;
  /**
   * For what the page is about: where it fails and there is no data yet, the nearest error boundary
   * shows that in the page's place. Anything else is left out until it comes.
   */
  isEssential?: boolean;
  /** False: a stale answer without data is not asked for again. */
  autoRefetch?: boolean;
};

/** Runs the query again, on the network unless the options say otherwise. */
export type RefetchQuery = (options?: Partial<OperationContext>) => void;

/**
 * A query for a screen. What the cache knows is there at the first drawing. Variables may be built
 * anew each time: only a change of their content runs the query again, and until its answer
 * arrives there is no `data`, but the old one as `previousData`.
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
  // A refresh that failed leaves what is there.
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
  // The cache itself asks no second time for what has failed.
  useAutoRefetch(state, autoRefetch && !pause, refetchQuery);
  useRetry(pause || answer.data ? undefined : answer.error, refetchQuery);
  return [state as QueryState<Data, Variables>, refetchQuery];
}
