/*
 * Builds a client whose last exchange answers from the `answers` table, behind the real dedup and
 * cache exchanges. `sent` therefore lists only the operations that got past those two, which lets
 * a test tell a cached answer from a request. Teardowns are left out of it.
 */
import { Client, makeResult, type Operation } from '@urql/core';
import { filter, fromPromise, mergeMap, pipe, tap } from 'wonka';
import { createCacheExchange } from '../exchanges/createCacheExchange';
import { dedupExchange } from '../exchanges/dedupExchange';
import { getQueryName } from '../getQueryName';

export type Answers = Record<string, (variables: never) => unknown>;

/**
 * Creates a client with the real cache and a fake service. `answers` contains the service's
 * responses by operation name. `hold` delays the response to one operation, and returns a function
 * that sends it.
 */
export function createCacheClient(answers: Answers, { isScrambled = false } = {}) {
  const sent: Operation[] = [];
  const held = new Map<string, Promise<void>>();
  const hold = (name: string): (() => void) => {
    let release = (): void => {};
    // The promise runs its callback at once, so `release` is already the real resolver when the
    // returned function is called.
    held.set(name, new Promise((resolve) => (release = resolve)));
    return () => {
      held.delete(name);
      release();
    };
  };

  const answer = async (operation: Operation) => {
    const name = getQueryName(operation.query) ?? '';
    // Looks up the hold once, so `hold` must be called before the operation gets here. The answer
    // is computed after the wait and can reflect changes made meanwhile.
    await held.get(name);
    const data = answers[name]?.(operation.variables as never) as Record<string, unknown> | Error;
    // A returned `Error` becomes a GraphQL error, not a network error.
    return makeResult(operation, data instanceof Error ? { errors: [data], data: null } : { data });
  };

  const client = new Client({
    url: 'https://api.test/graphql',
    exchanges: [
      dedupExchange,
      createCacheExchange(isScrambled),
      () => (operations$) =>
        pipe(
          operations$,
          filter(({ kind }) => kind !== 'teardown'),
          tap((operation) => sent.push(operation)),
          mergeMap((operation) => fromPromise(answer(operation))),
        ),
    ],
  });
  const getSentNames = (): (string | undefined)[] => sent.map(({ query }) => getQueryName(query));
  return { client, sent, getSentNames, hold };
}
