import type { Exchange, Operation } from '@urql/core';
import { filter, pipe, tap } from 'wonka';

/**
 * Drops a query while an equal one is in progress, because both get the same response. Mutations
 * always pass, because two equal deposits are two deposits.
 */
export const dedupExchange: Exchange = (input) => {
  const inFlight = new Set<number>();

  const mayPass = (operation: Operation): boolean => {
    const { key, kind } = operation;
    if (kind === 'teardown' || kind === 'mutation') {
      inFlight.delete(key);
      return true;
    }
    if (inFlight.has(key)) {
      input.dispatchDebug({ type: 'dedup', message: 'An operation has been deduped.', operation });
      return false;
    }
    inFlight.add(key);
    return true;
  };

  return (operations$) =>
    pipe(
      operations$,
      filter(mayPass),
      input.forward,
      tap((result) => {
        if (!result.hasNext) inFlight.delete(result.operation.key);
      }),
    );
};
