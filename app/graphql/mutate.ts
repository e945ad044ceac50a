import type { AnyVariables, DocumentInput, OperationResult } from '@urql/core';
import { getClient } from './getClient';
import { trackMutation } from './trackMutation';

/** Runs a mutation outside a screen. Throws its error if it fails. */
export async function mutate<Data, Variables extends AnyVariables>(
  document: DocumentInput<Data, Variables>,
  variables: Variables,
): Promise<OperationResult<Data, Variables>> {
  const result = await trackMutation(document, () =>
    getClient().mutation(document, variables).toPromise(),
  );
  if (result.error) throw result.error;
  return result;
}
