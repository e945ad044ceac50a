import type { Exchange, Operation, OperationResult } from '@urql/core';
import { filter, fromArray, makeSubject, map, merge, mergeMap, pipe, share, tap } from 'wonka';

interface Answer {
  result: OperationResult;
  isDelivered: boolean;
}

/**
 * The cache writes what it has held up in the order in which it came in. The older of two answers
 * on one object may come last, so each waits here for those to earlier changes.
 */
function createLine() {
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
    const line = createLine();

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
