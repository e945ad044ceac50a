/*
 * Merges the credit part of the Redux store into one flat object for screens and for hooks such as
 * `useCreditReport`. Data kept with a load status wins over the copy directly on `reports`, and
 * either place can signal that a load is running. Mock data comes in only while its debug setting
 * is on. The hook only reads and starts no request, so its callers have to do that.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import type { CreditReport } from '~/models/credit/CreditReport';
import { generateMockCreditScoreHistory, mocks } from '~/models/credit/mocks';
import { addIndexAndHashToAccounts } from '~/models/credit/prepareReport';
import { UNSCORABLE_CODES } from '~/models/credit/unscorableCodes';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { CreditReportStatus, isTimedOut, type LoadStatus } from '../slices/reports/loadStatus';
import { useRedux } from '../store/useRedux';
import { isUnreachable } from './reloadWhenReachable';

/**
 * A load at 12:00:00 counts as recent until just before 12:01:00. The age is checked during a
 * render, so `wasJustLoaded` does not turn false until something renders again.
 */
const JUST_NOW = { minutes: 1 };

/**
 * Puts the mock accounts after the real ones and prepares the joined list as a whole. The report
 * belongs to the Redux store, so it is copied and not changed.
 */
const withMockAccounts = rememberByIdentity((report: CreditReport): CreditReport => ({
  ...report,
  accounts: addIndexAndHashToAccounts([
    ...report.accounts,
    ...(mocks.full_credit_data.accounts ?? []),
  ]),
}));

/**
 * Returns the message about a failed load, if any. Checks `status`, because `error` may still
 * contain an earlier failure after the data has loaded.
 */
const getFailureMessage = ({ status, error }: LoadStatus) =>
  status === CreditReportStatus.Success ? null : error.publicErrorMessage;

/** Returns the user's credit data. Debug settings can replace it with mock data. */
export function useCreditScoreState() {
  const reports = useRedux((state) => state.reports);
  const {
    velmorHistoricalCreditDataStatus: history,
    velmorCreditReportStatus: reportStatus,
    velmorCreditEnrollmentStatus,
    experianSubscription,
    autoFillMockCreditScoreData,
    injectMockPaymentHistoryAccounts,
  } = reports;
  // Keeps the same mock history from render to render while the setting is on. The null lets the
  // `??` chain below fall through to the real data.
  const mockHistory = useMemo(
    () => (autoFillMockCreditScoreData ? generateMockCreditScoreHistory() : null),
    [autoFillMockCreditScoreData],
  );
  const report = reportStatus.fullCreditReport ?? reports.fullCreditReportData;
  // An ISO date, compared as text below. This works because year, month and day have fixed widths:
  // on `2027-03-09`, a score due on `2027-03-10` is not available yet. A missing date counts as
  // not available.
  const nextScoreDate = experianSubscription?.nextScoreDate;

  // `isLockedOut` has three values: it is undefined while the enrollment status is null, so
  // callers can tell "not known" from "not locked out". If both loads failed with a message, the
  // one about the history is returned.
  return {
    basicCreditData: mockHistory ?? history.basicCreditData ?? reports.basicCreditData,
    experianSubscription,
    loading: reports.basicCreditDataLoading || history.status === CreditReportStatus.Loading,
    wasJustLoaded:
      history.timeAtLastLoad !== null &&
      DateTime.fromISO(history.timeAtLastLoad) > DateTime.now().minus(JUST_NOW),
    nextScoreDateIsAvailable: !!nextScoreDate && DateTime.now().toISODate() >= nextScoreDate,
    isUnscorable: UNSCORABLE_CODES.includes(reports.basicCreditData?.[0]?.score ?? ''),
    velmorCreditEnrollmentStatus,
    isLockedOut:
      velmorCreditEnrollmentStatus === null
        ? undefined
        : velmorCreditEnrollmentStatus === 'LockedOut',
    isInErrorTimeout: isTimedOut(history) || isTimedOut(reportStatus),
    isUnreachable: isUnreachable(history),
    errorTimeoutMessage: getFailureMessage(history) ?? getFailureMessage(reportStatus),
    creditAlertCount: reports.creditAlertCount,
    creditFulfillmentFailure: reports.creditFulfillmentFailure,
    fullCreditReportData:
      report && injectMockPaymentHistoryAccounts ? withMockAccounts(report) : report,
    fullCreditReportDataLoading:
      reportStatus.status === CreditReportStatus.Loading || reports.fullCreditReportDataLoading,
    autoFillCreditScoreOnboarding: reports.autoFillCreditScoreOnboarding,
    autoFillMockCreditScoreData,
    injectMockPaymentHistoryAccounts,
  };
}
