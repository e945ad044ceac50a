import type { Exchange, OperationResult } from '@urql/core';
import { filter, makeSubject, map, merge, pipe, share, tap } from 'wonka';

interface Answer {
  result: OperationResult;
  isDelivered: boolean;
}

/**
 * Wraps the normalized cache, which reads a mutation's answer back from itself and keeps it until
 * all changes on their way are answered. So what an updater has just made stale would reach the
 * caller as null, of two equal mutations at once only one would ever be answered, and a slow change
 * would hold up all others. Here each caller gets the service's answer to its own call.
 */
export const mutationAnswersExchange =
  (cache: Exchange): Exchange =>
  (input) => {
    const answers = new Map<number, Answer[]>();
    const early = makeSubject<OperationResult>();

    const keep = (result: OperationResult): void => {
      const { kind, key } = result.operation;
      if (kind !== 'mutation') return;
      const answer = { result, isDelivered: false };
      answers.set(key, [...(answers.get(key) ?? []), answer]);
      // The cache passes an answer on at once, or not before the last change is answered.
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
      // Shared, because the cache listens twice.
      forward: (operations$) => pipe(operations$, input.forward, tap(keep), share),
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
