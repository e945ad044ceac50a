import { makeOperation, type Exchange, type Operation, type OperationResult } from '@urql/core';
import { filter, makeSubject, merge, pipe, share, tap } from 'wonka';
import { runLater } from '~/utilities/timing/runLater';

/**
 * The shortest time between two refreshes of a query. Without this limit, two queries that keep
 * removing each other's data would reload without a pause.
 */
const REFRESH_INTERVAL_MS = 10_000;

/**
 * Repeats queries that the cache leaves unanswered, so that their screens do not load forever. A
 * query stays unanswered in these cases:
 * - It reads an optimistic result before the service has responded.
 * - The response to another query has removed part of its data.
 * - A mutation has made its data stale while it was loading.
 */
export const parkedQueriesExchange =
  (cache: Exchange): Exchange =>
  (input) => {
    const resumed = makeSubject<Operation>();
    const repeated = makeSubject<OperationResult>();
    /** Queries that the cache has received, but neither answered nor sent to the service. */
    const held = new Set<number>();
    const onNetwork = new Set<number>();
    /** Queries whose data has arrived from the service, but not yet passed through the cache. */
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
        // If the last result was an error, the query is not sent again, because it would probably
        // fail again.
        const refresh = makeOperation('query', operation, { requestPolicy: 'network-only' });
        const now = Date.now();
        const startAt = Math.max(now, (refreshedAt.get(key) ?? -Infinity) + REFRESH_INTERVAL_MS);
        refreshedAt.set(key, startAt);
        parked.set(key, refresh);
        if (startAt === now) void Promise.resolve().then(() => release(refresh));
        else runLater(() => release(refresh), startAt - now);
      }
      // Returns the last result again. Without any result, the client would ignore further requests
      // for this query. Marks the result as stale, so that screens expect newer data.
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
      // Shared, because the cache subscribes twice, but each request must be sent only once.
      forward: (operations$) => pipe(operations$, tap(sendOn), input.forward, tap(receive), share),
    });

    return (operations$) => {
      const shared$ = pipe(merge([operations$, resumed.source]), tap(enter), share);
      return merge([
        pipe(shared$, runCache, tap(answer)),
        repeated.source,
        // Must stay last, because `settle` looks for queries that the cache has left unanswered.
        pipe(
          shared$,
          tap(settle),
          filter((_operation): _operation is never => false),
        ),
      ]);
    };
  };
