import type { AnyVariables, DocumentInput, OperationResult } from '@urql/core';
import { executeGraphQLQuery } from './executeGraphQLQuery';
import { whenServiceAnswers } from './whenServiceAnswers';

const FIRST_MS = 2000;
const LONGEST_MS = 300_000;

/**
 * For what is asked once in a session: after a network failure it is asked again when the service can
 * be reached, at ever longer intervals. `onDelay` tells of the first failure.
 */
export async function queryUntilAnswered<Data, Variables extends AnyVariables>(
  document: DocumentInput<Data, Variables>,
  variables: Variables,
  onDelay?: () => void,
): Promise<OperationResult<Data, Variables>> {
  for (let pauseMs = FIRST_MS; ; pauseMs = Math.min(pauseMs * 2, LONGEST_MS)) {
    const result = await executeGraphQLQuery(document, variables, {
      requestPolicy: 'network-only',
    });
    if (!result.error?.networkError) return result;
    if (pauseMs === FIRST_MS) onDelay?.();
    await new Promise<void>((resolve) => whenServiceAnswers(resolve, pauseMs));
  }
}
