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

/** The next one is out by now, whenever this one was loaded. */
const isStale = ({ report_date: date }: CreditReport, nextReportDate: string | null | undefined) =>
  !!date && !!nextReportDate && nextReportDate <= DateTime.now().toISODate();

/** `enrollmentOptional` is for screens that also show to users who never enrolled. */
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

  // Whoever came here without having seen their score: nobody has asked yet whether they have one.
  const isUnknown = enrollmentOptional && !subscription;
  useEffect(() => {
    if (isUnknown) syncVelmorHistoricalCreditDataStatus();
  }, [isUnknown]);

  const mayFetch = !enrollmentOptional || !!subscription?.isVerifiedWithExperian;
  const isWanted = !report || isStale(report, subscription?.nextReportDate);
  const isDue = isWanted && mayFetch && !isFetching && !isInErrorTimeout;

  // A fetch may end with the report still missing or stale, and must not set off the next.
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
