/*
 * Shared building blocks for the status records of the credit report and the score history: the
 * idle record, the failure record and the check whether a failure still blocks loading.
 */
import { DateTime } from 'luxon';

export enum CreditReportStatus {
  Uninitialized = 'unintialized',
  Loading = 'loading',
  Success = 'success',
  Error = 'error',
}

/**
 * The same enum under a second name, so the members of both compare as equal.
 */
export { CreditReportStatus as HistoricalCreditDataStatus };

export interface PublicError {
  code: string | null;
  publicErrorMessage: string | null;
}

export interface LoadStatus {
  status: CreditReportStatus;
  error: PublicError & { internalErrorMessage: string | null };
  /** After a failure, the data is not loaded again before this time. */
  errorTimeout: string | null;
}

export const NOT_LOADED: LoadStatus = {
  status: CreditReportStatus.Uninitialized,
  error: { code: null, publicErrorMessage: null, internalErrorMessage: null },
  errorTimeout: null,
};

/**
 * With `hours` = 24, a failure at 10:00 UTC sets `errorTimeout` to 10:00 UTC on the next day.
 */
export const failedFor = (
  hours: number,
  { code, publicErrorMessage }: PublicError,
  internalErrorMessage: string,
): LoadStatus => ({
  status: CreditReportStatus.Error,
  error: { code, publicErrorMessage, internalErrorMessage },
  errorTimeout: DateTime.now().plus({ hours }).toISO(),
});

/**
 * False leads to `Uninitialized`, not to `Success`, so dispatching it after a success would hide
 * that success.
 */
export const loadingOrIdle = (isLoading: boolean) =>
  isLoading ? CreditReportStatus.Loading : CreditReportStatus.Uninitialized;

/**
 * False without a timeout and from the exact moment the timeout is reached, as the comparison is
 * strict.
 */
export const isTimedOut = ({ errorTimeout }: LoadStatus): boolean =>
  errorTimeout !== null && DateTime.fromISO(errorTimeout) > DateTime.now();
