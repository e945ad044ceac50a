import { makeResult, type Exchange, type Operation } from '@urql/core';
import { filter, map, merge, pipe, share } from 'wonka';

const isLocal = (operation: Operation): boolean => 'localAnswer' in operation.context;

/**
 * Returns the `localAnswer` in an operation's context as its result, instead of sending the
 * operation to the service. Such operations only change the cache.
 */
export const localAnswerExchange: Exchange =
  ({ forward }) =>
  (operations$) => {
    const shared$ = share(operations$);
    const answered$ = pipe(
      shared$,
      filter(isLocal),
      map((operation) => makeResult(operation, { data: operation.context['localAnswer'] })),
    );
    const forwarded$ = pipe(
      shared$,
      filter((operation) => !isLocal(operation)),
      forward,
    );
    return merge([forwarded$, answered$]);
  };
