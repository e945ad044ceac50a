import type {
  AnyVariables,
  CombinedError,
  DocumentInput,
  OperationContext,
  OperationResult,
} from '@urql/core';
import { useCallback, useRef, useState } from 'react';
import { trackMutation } from './trackMutation';
import { useClient } from './useClient';

export interface MutationState<Data> {
  fetching: boolean;
  data?: Data;
  error?: CombinedError;
}

export type ExecuteMutation<Data, Variables extends AnyVariables> = (
  variables: Variables,
  context?: Partial<OperationContext>,
) => Promise<OperationResult<Data, Variables>>;

/**
 * Returns a mutation's state and a function that runs it, for a screen. The function never throws:
 * if the mutation fails, its result contains the error.
 */
export function useMutation<Data, Variables extends AnyVariables>(
  document: DocumentInput<Data, Variables>,
): [MutationState<Data>, ExecuteMutation<Data, Variables>] {
  const client = useClient();
  const [state, setState] = useState<MutationState<Data>>({ fetching: false });
  const latestRun = useRef(0);

  const execute = useCallback<ExecuteMutation<Data, Variables>>(
    async (variables, context) => {
      const run = (latestRun.current += 1);
      setState({ fetching: true });
      const result = await trackMutation(document, () =>
        client.mutation(document, variables, context).toPromise(),
      );
      // If several runs overlap, the state shows the one that started last.
      if (run === latestRun.current) {
        setState({ fetching: false, data: result.data, error: result.error });
      }
      return result;
    },
    [client, document],
  );
  return [state, execute];
}
