import type { Client, GraphQLRequest, OperationContext, OperationResult } from '@urql/core';
import { afterFirstRender } from '~/utilities/timing/firstRender';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { QueryState } from './QueryState';

export interface QueryObserver {
  getState: () => QueryState;
  subscribe: (listener: () => void) => () => void;
  /** Runs the query again, even if it is paused. */
  execute: (context?: Partial<OperationContext>) => void;
}

interface Options {
  client: Client;
  request: GraphQLRequest;
  context: Partial<OperationContext>;
  pause: boolean;
  /** The last state of the same query, possibly with other variables. */
  previous?: QueryState;
}

interface Subscription {
  unsubscribe: () => void;
}

/**
 * Greater than 0 while a screen reads the cache during its render, when React forbids state
 * changes.
 */
let peeks = 0;

/** Returns the old state if no value in it has changed, to avoid needless renders. */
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
  // Data is valid only for the variables that it was requested with. For other variables, it
  // becomes `previousData`.
  const answer = operation?.key === request.key ? { data: last } : { previousData: last };
  const hasLast = last !== undefined && last !== null;
  const kept: QueryState = hasLast
    ? { ...answer, operation, fetching: !pause, stale: !pause }
    : { fetching: !pause, stale: false };
  if (pause || context.requestPolicy === 'network-only') return kept;

  // Shows cached data on the first render. The request itself starts on subscription, because React
  // may discard this render.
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

/** Runs a query for a screen, and notifies the screen when the result changes. */
export function createQueryObserver(options: Options): QueryObserver {
  const { client, request, context, pause } = options;
  const listeners = new Set<() => void>();
  let state = getFirstState(options);
  let subscription: Subscription | undefined;
  /**
   * Whether the screen has asked for new data. Until the new data arrives, an older result does not
   * end `fetching`.
   */
  let isRefreshing = false;

  const notify = (): void => listeners.forEach((listener) => listener());

  const setState = (next: QueryState): void => {
    const kept = keepIdentity(state, next);
    if (kept === state) return;
    state = kept;
    // `peeks` is above 0 while another screen renders. React forbids state changes during a render,
    // so the listeners are notified later.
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

  /**
   * Ends the query if no screen listens to it. Also called after each response, because `execute`
   * can start the query for a screen that is already closed.
   */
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
    // Ends the old subscription only after the new one has started. Without any subscription, the
    // client would cancel the request.
    running?.unsubscribe();
    if (!isAnswered) setState({ ...state, fetching: true });
  };

  return {
    getState: () => state,
    subscribe: (listener) => {
      listeners.add(listener);
      // Waits until the app's first screen is visible, because other queries would delay it.
      // Start-up has already requested the data of that screen.
      const callOff = afterFirstRender(() => {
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
