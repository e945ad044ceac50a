/*
 * Repeats a GraphQL query until the service says that polling can end, a session problem occurs or
 * too many requests fail. `beginPolling` sets the `isPolling` flag and starts `poll`, which asks
 * once and hands the result to `takeAnswer` or `takeFailure`; these update the store and may
 * schedule the next `poll`. The store holds all progress, and `isPolling` is checked before and
 * after each request, so clearing it ends the chain.
 */
import type { CombinedError } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { clearCache } from '~/state/clearCache';
import { dispatch } from '~/state/store/dispatch';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { runLater } from '~/utilities/timing/runLater';
import { MasterAccountPollerQuerierDocument } from './MasterAccountPoller.generated';
import type {
  MasterAccountPollAnswer,
  MasterAccountPollingState,
} from './masterAccountPollingReducer';

/**
 * Counts all failures since polling began, because a successful answer does not reset
 * `errorCount`.
 */
const MAX_FAILURES = 10;
const DEFAULT_WAIT_MS = 10_000;

const getPolling = (): MasterAccountPollingState | undefined =>
  getState_UNSAFE()?.masterAccountPolling;

const isOn = (): boolean => getPolling()?.isPolling === true;

const stop = () => dispatch({ type: 'masterAccountPolling/STOP_POLLING' });

const schedule = (waitMs: number): void => runLater(() => void poll(), waitMs);

/**
 * Asks the service whether the banks have delivered data. Throws errors that have a code, because
 * the polling can continue after them. Any other failure ends the polling.
 */
async function ask({ pollCount, lastUpdatedAt }: MasterAccountPollingState) {
  // Each start of the polling sends the same first variables, a `pollCount` of 0 and no
  // `lastUpdatedAt`, so a cached answer could be an old one. `network-only` makes urql ask the
  // server.
  const { data, error } = await executeGraphQLQuery(
    MasterAccountPollerQuerierDocument,
    { pollCount, lastUpdatedAt },
    { requestPolicy: 'network-only' },
  );
  if (error && parseGraphQLError(error)) throw error;
  const answer = data?.viewer?.masterAccountPolling;
  if (answer) {
    logger.info('Got master account poll response', { answer });
    return answer;
  }
  logger.info('master account poll response is empty');
  return {
    lastUpdatedAt: new Date().toISOString(),
    continuePolling: false,
    refreshTimeoutMs: 5000,
    shouldRefresh: false,
  };
}

function takeAnswer(answer: MasterAccountPollAnswer): void {
  dispatch({ type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: answer });
  // `isOn` is read after the dispatch, when the reducer has already applied `continuePolling`.
  if (answer.continuePolling && isOn()) {
    // `||` also replaces 0, which would otherwise cause requests without a pause.
    schedule(answer.refreshTimeoutMs || DEFAULT_WAIT_MS);
  }
  if (answer.shouldRefresh) {
    logger.info('Refreshing queries after master account poll response');
    clearCache();
  }
}

function takeFailure(error: unknown): void {
  logger.warn('Got poll response error:', { error });
  dispatch({ type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: error, error: true });
  // Must be read after the dispatch, so that both values include this failure. The first wait is
  // therefore 15,000 ms, and the tenth failure gives an `errorCount` of 10, which ends the
  // polling.
  const { errorCount = 0, errorTimeout = DEFAULT_WAIT_MS } = getPolling() ?? {};
  if (isUnauthenticatedError(error as CombinedError)) {
    logger.warn('User logged out - giving up');
    stop();
  } else if (errorCount < MAX_FAILURES) {
    schedule(errorTimeout);
  } else {
    logger.warn(`Failed masterAccount polling ${MAX_FAILURES} times - giving up`);
    stop();
  }
}

async function poll(): Promise<void> {
  if (!isOn()) return;
  if (!CarvolinManager.getSessionId()) {
    logger.info('Stopping polling - no session ID');
    stop();
    return;
  }
  // The result is handled outside the `try`, so an exception in `takeAnswer` is not counted as a
  // failed request.
  let take: () => void;
  try {
    const answer = await ask(getPolling()!);
    take = () => takeAnswer(answer);
  } catch (error) {
    take = () => takeFailure(error);
  }
  // The flag may have been cleared during the request, for example by a logout. The result is then
  // dropped without changing the store or the cache.
  if (isOn()) take();
  else logger.warn('isPolling flag is now false - giving up');
}

/**
 * Polls the service until the banks have delivered their data, and makes all screens load it. Does
 * nothing if polling is already running.
 */
export function beginPolling(): void {
  if (getPolling()?.isPolling) return;
  // Must come before `poll`, which returns at once while `isPolling` is false.
  dispatch({ type: 'masterAccountPolling/BEGIN_POLLING' });
  void poll();
}
