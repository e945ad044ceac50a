/*
 * Tracks the loading of past credit scores in `velmorHistoricalCreditDataStatus`. It works like
 * the status of the credit report, with actions built here and a handler table that the reports
 * reducer spreads in, but it also records when a load was last tried and has an outcome for users
 * who are not enrolled. The handlers merge only the fields they name, so scores from an earlier
 * load outlast a later failure.
 */
import { createAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { ScorePoint } from '~/models/credit/CreditReport';
import {
  failedFor,
  HistoricalCreditDataStatus,
  loadingOrIdle,
  NOT_LOADED,
  type PublicError,
} from './loadStatus';
import type { HistoryStatus } from './ReportsState';
import { changing } from './statusActions';

/**
 * A failure on Monday at 10:00 UTC holds back the next load until Tuesday at 10:00 UTC. The public
 * message of `FETCHING_ERROR` names the same 24 hours, so change both together.
 */
const TIMEOUT_HOURS = 24;

export const VELMOR_HISTORICAL_CREDIT_DATA_STATUS_LOADING =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_STATUS_LOADING';
export const VELMOR_HISTORICAL_CREDIT_DATA_STATUS_SUCCESS =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_STATUS_SUCCESS';
export const VELMOR_HISTORICAL_CREDIT_DATA_FETCHING_ERROR =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_FETCHING_ERROR';
export const VELMOR_HISTORICAL_CREDIT_DATA_UNEXPECTED_ERROR =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_UNEXPECTED_ERROR';
export const VELMOR_HISTORICAL_CREDIT_DATA_STATUS_RESET =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_STATUS_RESET';
export const VELMOR_HISTORICAL_CREDIT_DATA_NOT_ENROLLED =
  'reports/VELMOR_HISTORICAL_CREDIT_DATA_NOT_ENROLLED';

/**
 * The payload says whether a load is running. Both values update `timeAtLastLoad`, but false sets
 * the status back to idle.
 */
export const setVelmorHistoricalCreditDataStatusLoading = createAction<boolean>(
  VELMOR_HISTORICAL_CREDIT_DATA_STATUS_LOADING,
);
export const setVelmorHistoricalCreditDataStatusSuccess = createAction<readonly ScorePoint[]>(
  VELMOR_HISTORICAL_CREDIT_DATA_STATUS_SUCCESS,
);
export const setVelmorHistoricalCreditDataFetchingError = createAction(
  VELMOR_HISTORICAL_CREDIT_DATA_FETCHING_ERROR,
);
export const setVelmorHistoricalCreditUnexpectedError = createAction<PublicError>(
  VELMOR_HISTORICAL_CREDIT_DATA_UNEXPECTED_ERROR,
);
export const resetVelmorHistoricalCreditDataStatus = createAction(
  VELMOR_HISTORICAL_CREDIT_DATA_STATUS_RESET,
);
/**
 * Not a failure: it sets no error and no timeout, only the idle status and the time of the check.
 */
export const foundUnenrolledVelmorCreditUser = createAction(
  VELMOR_HISTORICAL_CREDIT_DATA_NOT_ENROLLED,
);

/**
 * A session reset puts this whole record back, including the empty scores, which the reset action
 * below does not clear.
 */
export const velmorHistoricalCreditDataStatusInitialState: HistoryStatus = {
  ...NOT_LOADED,
  basicCreditData: null,
  timeAtLastLoad: null,
};

const FETCHING_ERROR = {
  code: 'ERROR_FETCHING_CREDIT_DATA',
  publicErrorMessage:
    "We're having trouble fetching your credit data, and you may not see up-to-date information.\n\nCheck back in 24 hours for updates.",
};

const change = changing('velmorHistoricalCreditDataStatus');

/**
 * Success does not name `timeAtLastLoad`, so the time still comes from the loading action. Reset
 * clears the status, the error, the timeout and the time, but leaves `basicCreditData` in place.
 * The result for a user without enrollment has the same status as a reset, and the difference is
 * `timeAtLastLoad`: it is set in the first case and null in the second.
 */
export const velmorHistoricalCreditDataStatus = {
  [VELMOR_HISTORICAL_CREDIT_DATA_STATUS_LOADING]: change((isLoading: boolean) => ({
    status: loadingOrIdle(isLoading),
    timeAtLastLoad: DateTime.now().toISO(),
  })),
  [VELMOR_HISTORICAL_CREDIT_DATA_STATUS_SUCCESS]: change(
    (basicCreditData: readonly ScorePoint[]) => ({
      basicCreditData,
      status: HistoricalCreditDataStatus.Success,
    }),
  ),
  [VELMOR_HISTORICAL_CREDIT_DATA_FETCHING_ERROR]: change(() =>
    failedFor(
      TIMEOUT_HOURS,
      FETCHING_ERROR,
      'Error fetching historical credit data. This should not happen.',
    ),
  ),
  [VELMOR_HISTORICAL_CREDIT_DATA_UNEXPECTED_ERROR]: change((error: PublicError) =>
    failedFor(TIMEOUT_HOURS, error, 'Unexpected error while fetching historical credit data.'),
  ),
  [VELMOR_HISTORICAL_CREDIT_DATA_STATUS_RESET]: change(() => ({
    ...NOT_LOADED,
    timeAtLastLoad: null,
  })),
  [VELMOR_HISTORICAL_CREDIT_DATA_NOT_ENROLLED]: change(() => ({
    status: HistoricalCreditDataStatus.Uninitialized,
    timeAtLastLoad: DateTime.now().toISO(),
  })),
};
