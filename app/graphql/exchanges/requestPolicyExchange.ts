import { makeOperation, type Exchange, type Operation, type OperationResult } from '@urql/core';
import { map, pipe, tap } from 'wonka';

export interface RequestPolicyOptions {
  /** The age at which cached data is requested from the service again, in milliseconds. */
  ttl: number;
}

/**
 * Refreshes old cached data. If the service's last response to a `cache-first` query is older than
 * `ttl`, shows the cached data and asks the service, too.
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
      // Ignores network failures, so that the next screen asks the service again. Other errors
      // count as responses, because asking again would not fix them.
      if (operation.kind === 'query' && (!outcome || outcome === 'miss') && !error?.networkError) {
        answeredAt.set(operation.key, Date.now());
      }
    };

    return (operations$) => pipe(operations$, map(upgrade), forward, tap(note));
  };
