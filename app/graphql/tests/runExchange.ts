/*
 * Drives one exchange by hand: `next` pushes an operation in, `forward` plays the service, and the
 * arrays `sent` and `results` fill up as operations and results pass. Answers travel through
 * promises even if `answer` is synchronous, so await `settle` before reading `results`.
 */
import {
  Client,
  createRequest,
  gql,
  makeOperation,
  makeResult,
  type Exchange,
  type Operation,
  type OperationResult,
  type OperationType,
} from '@urql/core';
import { filter, makeSubject, map, mergeMap, fromPromise, pipe, publish, tap } from 'wonka';

type Answer = Partial<OperationResult> | undefined;

/** Creates an operation from a document's text, as the client would. */
export function makeTestOperation(
  text: string,
  { variables = {}, ...context }: Record<string, unknown> = {},
): Operation {
  // Text that starts otherwise, for example with a fragment or `{`, counts as a query.
  const kind = (/^\s*(query|mutation|subscription)/.exec(text)?.[1] ?? 'query') as OperationType;
  return makeOperation(kind, createRequest(gql(text), variables as object), {
    url: 'https://api.test/graphql',
    requestPolicy: 'cache-first',
    preferGetMethod: false,
    ...context,
  });
}

/**
 * Runs operations through a single exchange. `answer` returns the service's response to an
 * operation, or nothing to keep the operation in progress.
 */
export function runExchange(
  exchange: Exchange,
  answer: (operation: Operation) => Answer | Promise<Answer> = () => ({}),
) {
  const sent: Operation[] = [];
  const results: OperationResult[] = [];
  const client = new Client({ url: 'https://api.test/graphql', exchanges: [] });
  const operations = makeSubject<Operation>();
  pipe(
    operations.source,
    exchange({
      client,
      dispatchDebug: () => {},
      // Teardowns are recorded in `sent` and reach `answer`, but give no result. The answer's
      // fields override the defaults, so `{}` gives a result with null data, while undefined gives
      // none.
      forward: (operations$) =>
        pipe(
          operations$,
          tap((operation) => sent.push(operation)),
          mergeMap((operation) =>
            pipe(
              fromPromise(Promise.resolve(answer(operation))),
              map((result) => ({ operation, result })),
            ),
          ),
          filter(({ operation, result }) => !!result && operation.kind !== 'teardown'),
          map(({ operation, result }) => ({
            ...makeResult(operation, { data: null }),
            ...result,
          })),
        ),
    }),
    tap((result) => results.push(result)),
    publish,
  );
  return { client, next: (operation: Operation) => operations.next(operation), sent, results };
}

/** Waits for pending promises, but not for timers. */
export const settle = async (): Promise<void> => {
  // Each turn lets promise callbacks that are already queued run, so a chain much longer than 20
  // steps may still be unfinished afterwards.
  for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
};
