/*
 * Keeps the progress of the polling for `beginPolling`, which reads this state to build each
 * request and to decide whether and when to send the next. The reducer only records results;
 * timers and requests live elsewhere. Starting again discards the old counts, while stopping keeps
 * them.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface MasterAccountPollingState {
  isPolling: boolean;
  /** The value from the last response, which is sent back with the next poll. */
  lastUpdatedAt: string | null;
  /**
   * Counts successful answers only, so a poll that is repeated after a failure sends the same
   * number.
   */
  pollCount: number;
  /** How long to wait after the next failure, in milliseconds. */
  errorTimeout: number;
  errorCount: number;
}

export interface MasterAccountPollAnswer {
  lastUpdatedAt?: string | null;
  continuePolling?: boolean | null;
  refreshTimeoutMs?: number | null;
  shouldRefresh?: boolean | null;
}

const INITIAL_STATE: MasterAccountPollingState = {
  isPolling: false,
  lastUpdatedAt: null,
  pollCount: 0,
  errorTimeout: 10_000,
  errorCount: 0,
};

/**
 * `POLL_RESPONSE_RECEIVED` reports both outcomes. If `error` is true, the payload is the error
 * itself and must not be read as an answer. Each failure multiplies the wait by 1.5: 10,000
 * becomes 15,000, then 22,500 ms.
 */
const handlers = validateActions<MasterAccountPollingState>({
  'masterAccountPolling/BEGIN_POLLING': () => ({ ...INITIAL_STATE, isPolling: true }),
  'masterAccountPolling/POLL_RESPONSE_RECEIVED': (
    state,
    { payload, error }: { payload: MasterAccountPollAnswer; error?: boolean },
  ) =>
    error
      ? { ...state, errorTimeout: state.errorTimeout * 1.5, errorCount: state.errorCount + 1 }
      : {
          ...state,
          lastUpdatedAt: payload.lastUpdatedAt ?? state.lastUpdatedAt,
          isPolling: payload.continuePolling ?? state.isPolling,
          pollCount: state.pollCount + 1,
        },
  'masterAccountPolling/STOP_POLLING': (state) => ({ ...state, isPolling: false }),
  [RESET_SESSION]: () => INITIAL_STATE,
});

export const masterAccountPollingReducer = createRecordReducer(INITIAL_STATE, handlers);
