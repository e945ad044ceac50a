import type { CombinedError } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { clearCache } from '~/state/clearCache';
import { dispatch } from '~/state/store/dispatch';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { MasterAccountPollerQuerierDocument } from './MasterAccountPoller.generated';
import type {
  MasterAccountPollAnswer,
  MasterAccountPollingState,
} from './masterAccountPollingReducer';

const MAX_FAILURES = 10;
const DEFAULT_WAIT_MS = 10_000;

/** The chain of polls that may go on. What is left of an earlier session's finds itself replaced. */
let currentRun = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const getPolling = (): MasterAccountPollingState | undefined =>
  getState_UNSAFE()?.masterAccountPolling;

const isOn = (run: number): boolean => run === currentRun && getPolling()?.isPolling === true;

function stop(): void {
  clearTimeout(timer);
  dispatch({ type: 'masterAccountPolling/STOP_POLLING' });
}

function schedule(run: number, waitMs: number): void {
  clearTimeout(timer);
  timer = setTimeout(() => void poll(run), waitMs);
}

/** Raises errors that have a code; without one there is just nothing new to know. */
async function ask({ pollCount, lastUpdatedAt }: MasterAccountPollingState) {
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

function takeAnswer(run: number, answer: MasterAccountPollAnswer): void {
  dispatch({ type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: answer });
  if (answer.continuePolling && isOn(run)) {
    schedule(run, answer.refreshTimeoutMs || DEFAULT_WAIT_MS);
  }
  if (answer.shouldRefresh) {
    logger.info('Refreshing queries after master account poll response');
    clearCache();
  }
}

function takeFailure(run: number, error: unknown): void {
  logger.warn('Got poll response error:', { error });
  dispatch({ type: 'masterAccountPolling/POLL_RESPONSE_RECEIVED', payload: error, error: true });
  const { errorCount = 0, errorTimeout = DEFAULT_WAIT_MS } = getPolling() ?? {};
  if (isUnauthenticatedError(error as CombinedError)) {
    logger.warn('User logged out - giving up');
    stop();
  } else if (errorCount < MAX_FAILURES) {
    schedule(run, errorTimeout);
  } else {
    logger.warn(`Failed masterAccount polling ${MAX_FAILURES} times - giving up`);
    stop();
  }
}

async function poll(run: number): Promise<void> {
  if (!isOn(run)) return;
  if (!CarvolinManager.getSessionId()) {
    logger.info('Stopping polling - no session ID');
    stop();
    return;
  }
  let take: () => void;
  try {
    const answer = await ask(getPolling()!);
    take = () => takeAnswer(run, answer);
  } catch (error) {
    take = () => takeFailure(run, error);
  }
  // An answer that was under way at logout must not start the next user's polling.
  if (isOn(run)) take();
  else logger.warn('isPolling flag is now false - giving up');
}

/**
 * Asks until the banks have delivered, and makes every screen read anew when they have. Does
 * nothing while that is going on already.
 */
export function beginPolling(): void {
  if (getPolling()?.isPolling) return;
  clearTimeout(timer);
  currentRun += 1;
  dispatch({ type: 'masterAccountPolling/BEGIN_POLLING' });
  void poll(currentRun);
}
