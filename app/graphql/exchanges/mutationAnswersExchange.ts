import type { Exchange, Operation, OperationResult } from '@urql/core';
import { filter, fromArray, makeSubject, map, merge, mergeMap, pipe, share, tap } from 'wonka';

interface Answer {
  result: OperationResult;
  isDelivered: boolean;
}

/**
 * Passes on the responses to optimistic mutations in the order in which the mutations were sent.
 * Otherwise, an old response that arrives late could overwrite newer data in the cache.
 */
function createQueue() {
  const line: { key: number; result?: OperationResult }[] = [];
  return {
    join: ({ kind, key, context }: Operation): void => {
      if (kind === 'mutation' && context.optimistic) line.push({ key });
    },
    leave: (result: OperationResult): OperationResult[] => {
      const place = line.find((each) => each.key === result.operation.key && !each.result);
      if (!place) return [result];
      place.result = result;
      const next = line.findIndex((each) => !each.result);
      return line.splice(0, next < 0 ? line.length : next).map((each) => each.result!);
    },
  };
}

/**
 * Wraps the normalized cache, so that each caller gets the service's response to its own mutation.
 * The cache alone has these faults:
 * - It returns null for data that an updater has just marked as stale.
 * - It answers only one of two equal mutations that are sent at once.
 * - It holds back all responses until no mutation is in progress.
 */
export const mutationAnswersExchange =
  (cache: Exchange): Exchange =>
  (input) => {
    const answers = new Map<number, Answer[]>();
    const early = makeSubject<OperationResult>();
    const line = createQueue();

    const keep = (result: OperationResult): void => {
      const { kind, key } = result.operation;
      if (kind !== 'mutation') return;
      const answer = { result, isDelivered: false };
      answers.set(key, [...(answers.get(key) ?? []), answer]);
      // Delivers the response directly if the cache holds it back, which happens while other
      // mutations are in progress.
      void Promise.resolve().then(() => {
        if (!answers.get(key)?.includes(answer)) return;
        answer.isDelivered = true;
        early.next(result);
      });
    };

    const restore = (result: OperationResult): OperationResult | null => {
      const { kind, key } = result.operation;
      if (kind !== 'mutation') return result;
      const [answer, ...later] = answers.get(key) ?? [];
      if (later.length) answers.set(key, later);
      else answers.delete(key);
      if (!answer) return result;
      const { operation, data } = answer.result;
      return answer.isDelivered ? null : { ...result, operation, data };
    };

    const runCache = cache({
      ...input,
      // Shared, because the cache subscribes twice, but each request must be sent only once.
      forward: (operations$) =>
        pipe(
          operations$,
          tap(line.join),
          input.forward,
          tap(keep),
          mergeMap((result) => fromArray(line.leave(result))),
          share,
        ),
    });
    return (operations$) =>
      merge([
        pipe(
          operations$,
          runCache,
          map(restore),
          filter((result) => result !== null),
        ),
        early.source,
      ]);
  };
