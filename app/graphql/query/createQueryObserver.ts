import type { Client, GraphQLRequest, OperationContext, OperationResult } from '@urql/core';
import { afterFirstPicture } from '~/utilities/timing/firstPicture';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { QueryState } from './QueryState';

export interface QueryObserver {
  getState: () => QueryState;
  subscribe: (listener: () => void) => () => void;
  /** Runs the query again, also a paused one. */
  execute: (context?: Partial<OperationContext>) => void;
}

interface Options {
  client: Client;
  request: GraphQLRequest;
  context: Partial<OperationContext>;
  pause: boolean;
  /** The last state of the same query, perhaps with other variables. */
  previous?: QueryState;
}

interface Subscription {
  unsubscribe: () => void;
}

/** Above zero while a screen that is being drawn looks into the cache. */
let peeks = 0;

/** The same state while nothing in it has changed by value, so that screens draw no more than needed. */
function keepIdentity(old: QueryState, next: QueryState): QueryState {
  const data = equalByValue(old.data, next.data) ? old.data : next.data;
  const operation = old.operation?.key === next.operation?.key ? old.operation : next.operation;
  const isSame =
    data === old.data &&
    operation === old.operation &&
    next.previousData === old.previousData &&
    next.error === old.error &&
    next.fetching === old.fetching &&
    next.stale === old.stale &&
    equalByValue(old.extensions, next.extensions);
  return isSame ? old : { ...next, data, operation };
}

const toState = ({ data, error, stale, operation, extensions }: OperationResult): QueryState => ({
  data,
  error,
  extensions,
  operation,
  stale,
  fetching: false,
});

function getFirstState({ client, request, context, pause, previous }: Options): QueryState {
  const last = previous?.data ?? previous?.previousData;
  const operation = previous?.operation;
  // An answer stands for what was asked. Under other variables it would be a wrong one.
  const answer = operation?.key === request.key ? { data: last } : { previousData: last };
  const hasLast = last !== undefined && last !== null;
  const kept: QueryState = hasLast
    ? { ...answer, operation, fetching: !pause, stale: !pause }
    : { fetching: !pause, stale: false };
  if (pause || context.requestPolicy === 'network-only') return kept;

  // What the cache knows is there when the screen first appears. The request itself waits for the
  // subscription, since React may throw this drawing away.
  let first: OperationResult | undefined;
  peeks += 1;
  try {
    client
      .executeQuery(request, { ...context, requestPolicy: 'cache-only' })
      .subscribe((result) => {
        first = result;
      })
      .unsubscribe();
  } finally {
    peeks -= 1;
  }
  if (!first?.data) return kept;
  return { ...toState(first), stale: context.requestPolicy === 'cache-and-network' };
}

/** Follows one query for one screen, from its first drawing on. */
export function createQueryObserver(options: Options): QueryObserver {
  const { client, request, context, pause } = options;
  const listeners = new Set<() => void>();
  let state = getFirstState(options);
  let subscription: Subscription | undefined;
  /** The screen has asked for the network's answer, so an older one doesn't end the wait. */
  let isRefreshing = false;

  const notify = (): void => listeners.forEach((listener) => listener());

  const setState = (next: QueryState): void => {
    const kept = keepIdentity(state, next);
    if (kept === state) return;
    state = kept;
    // Another screen is being drawn: React refuses to hear of changes now.
    if (peeks > 0) queueMicrotask(notify);
    else notify();
  };

  const receive = (result: OperationResult): void => {
    if (!result.stale) isRefreshing = false;
    const next = { ...toState(result), fetching: isRefreshing };
    const isRefresh = state.operation?.key === result.operation.key;
    const outdatedData = result.error && isRefresh ? (state.data ?? state.outdatedData) : undefined;
    setState(outdatedData === undefined ? next : { ...next, outdatedData });
  };

  /** Whoever refreshes from a screen that has gone means the cache, and follows nothing. */
  const endUnlessFollowed = (): void => {
    if (listeners.size) return;
    subscription?.unsubscribe();
    subscription = undefined;
  };

  const start = (overrides?: Partial<OperationContext>): void => {
    const running = subscription;
    let isAnswered = false;
    subscription = client
      .executeQuery(request, { ...context, ...overrides })
      .subscribe((result) => {
        isAnswered = true;
        receive(result);
        if (!result.stale) endUnlessFollowed();
      });
    // Ended last, so that the client keeps what the two share.
    running?.unsubscribe();
    if (!isAnswered) setState({ ...state, fetching: true });
  };

  return {
    getState: () => state,
    subscribe: (listener) => {
      listeners.add(listener);
      // What the first picture shows was asked for ahead, and the rest would only hold it up.
      const callOff = afterFirstPicture(() => {
        if (!pause && !subscription) start();
      });
      return () => {
        callOff();
        listeners.delete(listener);
        endUnlessFollowed();
      };
    },
    execute: (overrides) => {
      const policy = overrides?.requestPolicy ?? context.requestPolicy;
      isRefreshing = policy === 'network-only' || policy === 'cache-and-network';
      start(overrides);
    },
  };
}
