import type { AnyVariables, DocumentInput, OperationResult } from '@urql/core';
import { executeGraphQLQuery } from './executeGraphQLQuery';
import { whenServiceAnswers } from './whenServiceAnswers';

const FIRST_MS = 2000;
const LONGEST_MS = 300_000;

/**
 * Runs a query that is needed once per session. After a network failure, tries again as soon as the
 * service can be reached, which is checked at increasing intervals. Calls `onDelay` after the first
 * failure.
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
