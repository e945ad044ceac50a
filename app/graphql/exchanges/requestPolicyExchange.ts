import { makeOperation, type Exchange, type Operation, type OperationResult } from '@urql/core';
import { map, pipe, tap } from 'wonka';

export interface RequestPolicyOptions {
  /** For how long the cache's answer to a query is good enough by itself, in milliseconds. */
  ttl: number;
}

/**
 * Refreshes what the cache knows: a "cache-first" query that the network has not answered within
 * the time-to-live shows the cached answer and asks the network too.
 */
export const requestPolicyExchange =
  ({ ttl }: RequestPolicyOptions): Exchange =>
  ({ forward }) => {
    const answeredAt = new Map<number, number>();

    const upgrade = (operation: Operation): Operation => {
      if (operation.kind !== 'query' || operation.context.requestPolicy !== 'cache-first') {
        return operation;
      }
      const answered = answeredAt.get(operation.key);
      return answered === undefined || Date.now() - answered > ttl
        ? makeOperation('query', operation, { requestPolicy: 'cache-and-network' })
        : operation;
    };

    const note = ({ operation, error }: OperationResult): void => {
      const outcome = operation.context.meta?.cacheOutcome;
      // A dead spot answers nothing, so the next reader asks again. An error of the service counts:
      // asking at every turn would not mend it.
      if (operation.kind === 'query' && (!outcome || outcome === 'miss') && !error?.networkError) {
        answeredAt.set(operation.key, Date.now());
      }
    };

    return (operations$) => pipe(operations$, map(upgrade), forward, tap(note));
  };
