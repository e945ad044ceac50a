/*
 * Tracks the query that finds out where credit score navigation should lead. The action creators
 * only build actions; the handler table at the end is spread into the reports reducer, where each
 * handler merges a few fields into `creditScoreNavigationStatus`. A query goes from loading to
 * success or error, and a cache hit counts as a success without a new answer.
 */
import { createAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { CreditScoreNavigationStatus, NavigationStatus } from './ReportsState';
import { changing } from './statusActions';

export const CREDIT_SCORE_NAVIGATION_STATUS_LOADING =
  'reports/CREDIT_SCORE_NAVIGATION/STATUS_LOADING';
/**
 * Carries no payload, so the status becomes `success` while `navigationStatus` and `lastSyncedAt`
 * keep the values they had.
 */
export const CREDIT_SCORE_NAVIGATION_CACHE_HANDLER_FOUND =
  'reports/CREDIT_SCORE_NAVIGATION/CACHE_HANDLER_FOUND';
export const CREDIT_SCORE_NAVIGATION_STATUS_SUCCESS =
  'reports/CREDIT_SCORE_NAVIGATION/STATUS_SUCCESS';
export const CREDIT_SCORE_NAVIGATION_STATUS_ERROR = 'reports/CREDIT_SCORE_NAVIGATION/STATUS_ERROR';
export const CREDIT_SCORE_NAVIGATION_STATUS_RESET = 'reports/CREDIT_SCORE_NAVIGATION/STATUS_RESET';

interface Answer {
  navigationStatus: NavigationStatus;
  /**
   * Stored under another name, as `previousSyncEnrollmentStatus`.
   */
  lastSyncStatus: string | null;
}

export const setCreditScoreNavigationStatusLoading = createAction(
  CREDIT_SCORE_NAVIGATION_STATUS_LOADING,
);
export const foundHandlerStateInCache = createAction(CREDIT_SCORE_NAVIGATION_CACHE_HANDLER_FOUND);
export const setCreditScoreNavigationStatusSuccess = createAction<Answer>(
  CREDIT_SCORE_NAVIGATION_STATUS_SUCCESS,
);
export const setCreditScoreNavigationStatusError = createAction(
  CREDIT_SCORE_NAVIGATION_STATUS_ERROR,
);
/** Changes no state. The action only appears in crash reports. */
export const logNavigationToCreditScoreScreen = createAction<
  'home_screen' | 'migration_screen' | 'modal_flow'
>('reports/CREDIT_SCORE_NAVIGATION/NAVIGATED');

/**
 * Also the value that the reset handler merges in. It must list every field, because a field left
 * out here would survive a reset.
 */
export const creditScoreNavigationStatusInitialState: CreditScoreNavigationStatus = {
  navigationStatus: 'not_initialized',
  lastSyncedAt: null,
  queryStatus: 'uninitialized',
  previousSyncEnrollmentStatus: null,
};

const change = changing('creditScoreNavigationStatus');

/**
 * Loading and error name no `navigationStatus`, so the last answer stays available during a new
 * query and after a failed one. For example, `enrolled` followed by an error gives `queryStatus:
 * 'error'` with `navigationStatus` still `enrolled`. Success and error both record the time at
 * which the handler runs.
 */
export const creditScoreNavigationStatus = {
  [CREDIT_SCORE_NAVIGATION_STATUS_LOADING]: change(() => ({ queryStatus: 'loading' })),
  [CREDIT_SCORE_NAVIGATION_CACHE_HANDLER_FOUND]: change(() => ({ queryStatus: 'success' })),
  [CREDIT_SCORE_NAVIGATION_STATUS_SUCCESS]: change(
    ({ navigationStatus, lastSyncStatus }: Answer) => ({
      queryStatus: 'success',
      navigationStatus,
      previousSyncEnrollmentStatus: lastSyncStatus,
      lastSyncedAt: DateTime.now().toISO(),
    }),
  ),
  [CREDIT_SCORE_NAVIGATION_STATUS_ERROR]: change(() => ({
    queryStatus: 'error',
    lastSyncedAt: DateTime.now().toISO(),
  })),
  [CREDIT_SCORE_NAVIGATION_STATUS_RESET]: change(() => creditScoreNavigationStatusInitialState),
};
