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
 * If the service refuses a request because its access token is old or missing, repeats the request
 * with the current token. This is safe for mutations, too, because a refused mutation was not
 * carried out. If the token can't be refreshed at the moment, the request fails with a network
 * error.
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
        // Removes the response's data, in which the user is null. With this data, screens would
        // look empty instead of showing the error.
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
