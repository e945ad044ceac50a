import { DateTime } from 'luxon';
import { useCallback, useEffect, useRef } from 'react';
import type { CreditReport } from '~/models/credit/CreditReport';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { CreditReportStatus } from '../slices/reports/loadStatus';
import { useRedux } from '../store/useRedux';
import { syncVelmorHistoricalCreditDataStatus } from './historySync';
import { syncVelmorCreditReportStatus } from './reportSync';
import { useCreditScoreState } from './useCreditScoreState';
import { useIsFirstDisplay } from './useIsFirstDisplay';

const DEMO = {
  report: null,
  creditAlertCount: 0,
  creditFulfillmentFailure: null,
  loading: false,
  refetching: false,
  isInErrorTimeout: false,
  errorTimeoutMessage: null,
  subscriptionSource: null,
  refetchIfMissingOrStaleReport: (): void => undefined,
};

/** A report is outdated from the day on which the next one is available. */
const isStale = ({ report_date: date }: CreditReport, nextReportDate: string | null | undefined) =>
  !!date && !!nextReportDate && nextReportDate <= DateTime.now().toISODate();

/**
 * Returns the user's credit report, and loads it if it is missing or outdated. Set
 * `enrollmentOptional` for screens that are also shown to users who never enrolled.
 */
export function useCreditReport({
  enrollmentOptional = false,
}: { enrollmentOptional?: boolean } = {}) {
  const state = useCreditScoreState();
  const {
    fullCreditReportData: report,
    fullCreditReportDataLoading: isFetching,
    experianSubscription: subscription,
    isInErrorTimeout,
  } = state;
  const isFirst = useIsFirstDisplay();
  const isReset = useRedux(
    ({ reports }) => reports.velmorCreditReportStatus.status === CreditReportStatus.Uninitialized,
  );
  const isAway = useRedux(({ appState }) => appState.state !== 'active');

  // Whether the app still has to find out if the user is enrolled. The request for the score
  // history also returns the enrollment.
  const isUnknown = enrollmentOptional && !subscription;
  useEffect(() => {
    if (isUnknown) syncVelmorHistoricalCreditDataStatus();
  }, [isUnknown]);

  const mayFetch = !enrollmentOptional || !!subscription?.isVerifiedWithExperian;
  const isWanted = !report || isStale(report, subscription?.nextReportDate);
  const isDue = isWanted && mayFetch && !isFetching && !isInErrorTimeout;

  // Prevents an endless loop, because the report may still be missing or outdated after it was
  // loaded.
  const hasFetched = useRef(false);
  useEffect(() => {
    if (isAway || isReset || isInErrorTimeout) hasFetched.current = false;
  }, [isAway, isReset, isInErrorTimeout]);
  useEffect(() => {
    if (isFetching) hasFetched.current = true;
  }, [isFetching]);

  const refetchIfMissingOrStaleReport = useCallback(() => {
    if (isDue && (isReset || !hasFetched.current)) syncVelmorCreditReportStatus();
  }, [isDue, isReset]);
  useEffect(refetchIfMissingOrStaleReport, [refetchIfMissingOrStaleReport]);

  if (useIsScrambled()) return DEMO;
  return {
    report,
    creditAlertCount: state.creditAlertCount,
    creditFulfillmentFailure: state.creditFulfillmentFailure,
    loading: isFetching || (isFirst && !report),
    refetching: isFetching && !!report,
    isInErrorTimeout,
    errorTimeoutMessage: state.errorTimeoutMessage,
    subscriptionSource: subscription?.subscriptionSource ?? null,
    refetchIfMissingOrStaleReport,
  };
}
