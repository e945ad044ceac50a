/*
 * Follows a credit score sync through loading, success and error in the record
 * `syncCreditScoreApi`. The creators build the actions, and `syncApiActions` gives the reports
 * reducer the matching handlers.
 */
import { createAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { SyncStatus } from './ReportsState';
import { changing } from './statusActions';

const API_LOADING = 'reports/SYNC_CREDIT_SCORE/API_LOADING';
const API_SUCCESS = 'reports/SYNC_CREDIT_SCORE/API_SUCCESS';
const SYNC_API_ERROR = 'reports/SYNC_CREDIT_SCORE/SYNC_API_ERROR';
const SYNC_API_RESET = 'reports/SYNC_CREDIT_SCORE/SYNC_API_RESET';

export const setSyncApiLoading = createAction(API_LOADING);
export const setSyncApiSuccess = createAction<string | null>(API_SUCCESS);
export const setSyncApiError = createAction(SYNC_API_ERROR);
export const resetSyncApi = createAction(SYNC_API_RESET);

export const syncCreditScoreInitialState: SyncStatus = {
  loading: false,
  status: 'unintialized',
  lastSyncedAt: null,
  enrollmentStatus: null,
};

const change = changing('syncCreditScoreApi');

/**
 * `loading` and `status` overlap, so each handler must set both together.
 */
export const handleSyncApiLoading = change(() => ({ loading: true, status: 'loading' }));

/**
 * The payload may be null and then overwrites an enrollment status that was known before.
 */
export const handleSyncApiSuccess = change((enrollmentStatus: string | null) => ({
  loading: false,
  status: 'success',
  lastSyncedAt: DateTime.now().toISO(),
  enrollmentStatus,
}));

/**
 * Names neither `lastSyncedAt` nor `enrollmentStatus`, so both still describe the last successful
 * sync.
 */
export const handleSyncApiError = change(() => ({ loading: false, status: 'error' }));

export const syncApiActions = {
  [API_LOADING]: handleSyncApiLoading,
  [API_SUCCESS]: handleSyncApiSuccess,
  [SYNC_API_ERROR]: handleSyncApiError,
  [SYNC_API_RESET]: change(() => syncCreditScoreInitialState),
};
