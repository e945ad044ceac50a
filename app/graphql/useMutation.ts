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

/** A mutation with its state, for a screen. A failure stands in the answer; nothing is raised. */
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
      // Of overlapping runs the state shows the one that was started last.
      if (run === latestRun.current) {
        setState({ fetching: false, data: result.data, error: result.error });
      }
      return result;
    },
    [client, document],
  );
  return [state, execute];
}
