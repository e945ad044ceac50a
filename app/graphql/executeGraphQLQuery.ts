import type { AnyVariables, DocumentInput, OperationContext, OperationResult } from '@urql/core';
import { getClient } from './getClient';

/** Runs a query once, outside a screen. If it fails, the result contains the `error`. */
export const executeGraphQLQuery = <Data, Variables extends AnyVariables = AnyVariables>(
  document: DocumentInput<Data, Variables>,
  variables?: Variables,
  context?: Partial<OperationContext>,
): Promise<OperationResult<Data, Variables>> =>
  getClient()
    .query(document, (variables ?? {}) as Variables, context)
    .toPromise();
