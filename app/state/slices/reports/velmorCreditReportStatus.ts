/*
 * Tracks the loading of the full credit report in `velmorCreditReportStatus`. Callers dispatch the
 * actions built here, and the handler table, spread into the reports reducer, merges the outcome
 * into the record. Both failure actions go through `failedFor`, which stores a message for the
 * user, a fixed internal one and the time before which no new attempt is due.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CreditReport } from '~/models/credit/CreditReport';
import {
  CreditReportStatus,
  failedFor,
  loadingOrIdle,
  NOT_LOADED,
  type PublicError,
} from './loadStatus';
import type { ReportStatus } from './ReportsState';
import { changing } from './statusActions';

/**
 * A failure at 10:00 holds back the next load until 11:00.
 */
const TIMEOUT_HOURS = 1;

export const VELMOR_CREDIT_REPORT_STATUS_LOADING = 'reports/VELMOR_CREDIT_REPORT_STATUS_LOADING';
export const VELMOR_CREDIT_REPORT_STATUS_SUCCESS = 'reports/VELMOR_CREDIT_REPORT_STATUS_SUCCESS';
export const VELMOR_CREDIT_REPORT_STATUS_RESET = 'reports/VELMOR_CREDIT_REPORT_STATUS_RESET';
export const VELMOR_CREDIT_REPORT_STATUS_ERROR_PREPARING_REPORT =
  'reports/VELMOR_CREDIT_REPORT_STATUS_ERROR_PREPARING_REPORT';
export const VELMOR_CREDIT_REPORT_STATUS_UNEXPECTED_ERROR =
  'reports/VELMOR_CREDIT_REPORT_STATUS_UNEXPECTED_ERROR';

/**
 * True marks the start of a load. False returns to the idle status, so it must not follow a
 * success that should remain visible.
 */
export const setVelmorCreditReportStatusLoading = createAction<boolean>(
  VELMOR_CREDIT_REPORT_STATUS_LOADING,
);
/**
 * The payload is null if the credit bureau explains why it has no report. A missing report without
 * an explanation counts as an error.
 */
export const setVelmorCreditReportStatusSuccess = createAction<CreditReport | null>(
  VELMOR_CREDIT_REPORT_STATUS_SUCCESS,
);
export const resetVelmorCreditReportStatus = createAction(VELMOR_CREDIT_REPORT_STATUS_RESET);
export const setVelmorCreditErrorPreparingReport = createAction(
  VELMOR_CREDIT_REPORT_STATUS_ERROR_PREPARING_REPORT,
);
/**
 * The caller supplies the code and the public message; the internal message is set by the handler.
 */
export const setVelmorCreditReportStatusUnexpectedError = createAction<PublicError>(
  VELMOR_CREDIT_REPORT_STATUS_UNEXPECTED_ERROR,
);

export const velmorCreditReportStatusInitialState: ReportStatus = {
  ...NOT_LOADED,
  fullCreditReport: null,
};

const PREPARING_ERROR = {
  code: 'ERROR_PREPARING_CREDIT_REPORT',
  publicErrorMessage:
    "We're having trouble preparing your latest credit report, and you may not see up-to-date information.\n\nPlease check back again later.",
};

const change = changing('velmorCreditReportStatus');

/**
 * On success, `NOT_LOADED` is spread first to clear an earlier error and its timeout, and `status`
 * must come after it or it would be reset to idle. Failure and reset do not name
 * `fullCreditReport`, so a report that was loaded before stays in the record. Loading changes the
 * status alone and keeps an earlier error until the outcome is known.
 */
export const velmorCreditReportStatus = {
  [VELMOR_CREDIT_REPORT_STATUS_LOADING]: change((isLoading: boolean) => ({
    status: loadingOrIdle(isLoading),
  })),
  [VELMOR_CREDIT_REPORT_STATUS_SUCCESS]: change((fullCreditReport: CreditReport | null) => ({
    ...NOT_LOADED,
    status: CreditReportStatus.Success,
    fullCreditReport,
  })),
  [VELMOR_CREDIT_REPORT_STATUS_RESET]: change(() => NOT_LOADED),
  [VELMOR_CREDIT_REPORT_STATUS_ERROR_PREPARING_REPORT]: change(() =>
    failedFor(
      TIMEOUT_HOURS,
      PREPARING_ERROR,
      'Error while preparing credit report. This should not happen.',
    ),
  ),
  [VELMOR_CREDIT_REPORT_STATUS_UNEXPECTED_ERROR]: change((error: PublicError) =>
    failedFor(TIMEOUT_HOURS, error, 'Unexpected error while fetching credit report.'),
  ),
};
