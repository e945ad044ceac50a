import { makeOperation, type Exchange, type Operation, type OperationResult } from '@urql/core';
import { filter, makeSubject, merge, pipe, share, tap } from 'wonka';
import { runLater } from '~/utilities/timing/runLater';

/** Two queries that keep undoing each other's answer would otherwise ask without a pause. */
const REFRESH_INTERVAL_MS = 10_000;

/**
 * Wraps the normalized cache, which parks some queries that it cannot answer: those that touch an
 * optimistic change, until the server has answered it, and those whose data another query's answer
 * has just displaced. It never comes back to them, and the client takes them for running, so
 * their screens would load for good and ignore a refresh. Here parked queries move on. So do those
 * whose answer a mutation has made stale on its way, and which the cache hands on without data.
 */
export const parkedQueriesExchange =
  (cache: Exchange): Exchange =>
  (input) => {
    const resumed = makeSubject<Operation>();
    const repeated = makeSubject<OperationResult>();
    /** In the cache's hands: neither answered nor sent on. */
    const held = new Set<number>();
    const onNetwork = new Set<number>();
    /** The service has sent data, which the cache is about to hand on. */
    const arrived = new Set<number>();
    const parked = new Map<number, Operation>();
    const answers = new Map<number, OperationResult>();
    const refreshedAt = new Map<number, number>();
    let optimisticMutations = 0;

    const enter = ({ kind, key }: Operation): void => {
      if (kind === 'query') {
        held.add(key);
        parked.delete(key);
      } else if (kind === 'teardown') {
        for (const record of [held, onNetwork, parked, answers, refreshedAt]) record.delete(key);
      }
    };

    const sendOn = ({ kind, key, context }: Operation): void => {
      if (kind === 'query') {
        held.delete(key);
        onNetwork.add(key);
      } else if (kind === 'mutation' && context.optimistic) {
        optimisticMutations += 1;
      }
    };

    const receive = ({ operation, data, hasNext }: OperationResult): void => {
      const { kind, key, context } = operation;
      if (kind === 'query' && !hasNext) onNetwork.delete(key);
      if (kind === 'query' && data) arrived.add(key);
      if (kind === 'mutation' && context.optimistic) optimisticMutations -= 1;
    };

    const release = (operation: Operation): void => {
      if (parked.get(operation.key) !== operation) return;
      parked.delete(operation.key);
      resumed.next(operation);
    };

    const park = (operation: Operation): void => {
      const { key } = operation;
      const answer = answers.get(key);
      if (optimisticMutations > 0) {
        parked.set(key, operation);
      } else if (!answer?.error) {
        // A query whose last answer was an error would most likely get another one.
        const refresh = makeOperation('query', operation, { requestPolicy: 'network-only' });
        const now = Date.now();
        const startAt = Math.max(now, (refreshedAt.get(key) ?? -Infinity) + REFRESH_INTERVAL_MS);
        refreshedAt.set(key, startAt);
        parked.set(key, refresh);
        if (startAt === now) void Promise.resolve().then(() => release(refresh));
        else runLater(() => release(refresh), startAt - now);
      }
      // Tells the client that the query is free to run, and its readers that there will be more.
      if (answer) repeated.next({ ...answer, stale: true });
    };

    const settle = (operation: Operation): void => {
      const isLeft = operation.kind === 'query' && held.delete(operation.key);
      if (isLeft && !onNetwork.has(operation.key)) park(operation);
    };

    const answer = (result: OperationResult): void => {
      const { kind, key } = result.operation;
      if (kind === 'query') {
        held.delete(key);
        answers.set(key, result);
        if (arrived.delete(key) && !result.data) park(result.operation);
      } else if (kind === 'mutation' && optimisticMutations === 0 && parked.size) {
        const waiting = [...parked.values()];
        void Promise.resolve().then(() => waiting.forEach(release));
      }
    };

    const runCache = cache({
      ...input,
      // Shared, because the cache listens twice.
      forward: (operations$) => pipe(operations$, tap(sendOn), input.forward, tap(receive), share),
    });

    return (operations$) => {
      const shared$ = pipe(merge([operations$, resumed.source]), tap(enter), share);
      return merge([
        pipe(shared$, runCache, tap(answer)),
        repeated.source,
        // Subscribed last, so it sees each operation after the cache has dealt with it.
        pipe(
          shared$,
          tap(settle),
          filter((_operation): _operation is never => false),
        ),
      ]);
    };
  };
