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

/** An operation as the client would make it, from a document's text. */
export function makeTestOperation(
  text: string,
  { variables = {}, ...context }: Record<string, unknown> = {},
): Operation {
  const kind = (/^\s*(query|mutation|subscription)/.exec(text)?.[1] ?? 'query') as OperationType;
  return makeOperation(kind, createRequest(gql(text), variables as object), {
    url: 'https://api.test/graphql',
    requestPolicy: 'cache-first',
    preferGetMethod: false,
    ...context,
  });
}

/**
 * Sends operations through one exchange. `answer` plays everything below it; without an answer the
 * operation stays in flight.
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

/** Lets everything run that waits for promises alone. */
export const settle = async (): Promise<void> => {
  for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
};
