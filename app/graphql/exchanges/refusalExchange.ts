import {
  CombinedError,
  makeOperation,
  type Exchange,
  type Operation,
  type OperationResult,
} from '@urql/core';
import { filter, fromPromise, fromValue, makeSubject, merge, mergeMap, pipe } from 'wonka';
import { getSessionLink } from '../configureGraphQL';
import { getSentHeaders } from '../getSentHeaders';
import { isUnauthenticatedError } from '../isUnauthenticatedError';

/**
 * Asks again with the present token what was refused with an older one or without one, changes too:
 * nothing of it was carried out. A refusal that passes on stands. Where the token can't be refreshed
 * for the moment, the request has failed like any other that the network has lost.
 */
export const refusalExchange: Exchange =
  ({ forward }) =>
  (operations$) => {
    const repeated = makeSubject<Operation>();

    const settle = async (result: OperationResult): Promise<OperationResult | null> => {
      const { operation } = result;
      try {
        const headers = await getSessionLink().renewAuthorization(getSentHeaders(operation));
        if (!headers) return result;
        repeated.next(makeOperation(operation.kind, operation, { fetchOptions: { headers } }));
        return null;
      } catch (error) {
        // A refusal has data too, without the user in it, which screens would take for an answer.
        const networkError = error as Error;
        return { ...result, data: undefined, error: new CombinedError({ networkError }) };
      }
    };

    return pipe(
      merge([operations$, repeated.source]),
      forward,
      mergeMap((result) =>
        isUnauthenticatedError(result.error) ? fromPromise(settle(result)) : fromValue(result),
      ),
      filter((result) => result !== null),
    );
  };
