/*
 * Loads the full credit report and records the outcome in the store. A sync makes sure that no
 * load is running and no error time-out applies, asks the service for the subscription, then
 * downloads and prepares the file. A load number and the loading status together tell whether a
 * result is still wanted, and both are checked after each wait, so a late answer does not reach
 * the store. After a lost connection, only the status is reset once the service answers.
 */
import { fetchCreditReport } from '~/api/credit/bureauFiles';
import { chooseCreditFulfillmentFailure } from '~/models/credit/chooseCreditFulfillmentFailure';
import { prepareReport } from '~/models/credit/prepareReport';
import {
  setCreditAlertCount,
  setCreditFulfillmentFailure,
  setExperianSubscription,
  setFullCreditReportData,
} from '../slices/reports/creditActions';
import { CreditReportStatus, isTimedOut } from '../slices/reports/loadStatus';
import {
  resetVelmorCreditReportStatus,
  setVelmorCreditErrorPreparingReport,
  setVelmorCreditReportStatusLoading,
  setVelmorCreditReportStatusSuccess,
  setVelmorCreditReportStatusUnexpectedError,
} from '../slices/reports/velmorCreditReportStatus';
import { dispatch } from '../store/dispatch';
import { getState_UNSAFE } from '../store/getState_UNSAFE';
import { CreditReportDocument } from './CreditReport.generated';
import { fetchCreditViewer } from './fetchCreditViewer';
import { createReload, getPublicError, isUnreachable, UNREACHABLE } from './reloadWhenReachable';

/**
 * A running load blocks others without a time limit, unlike in the score history.
 */
export const shouldCallCreditReportQuery = ({
  creditReportStatus,
  isInErrorTimeout,
}: {
  creditReportStatus: CreditReportStatus;
  isInErrorTimeout: boolean;
}): boolean => creditReportStatus !== CreditReportStatus.Loading && !isInErrorTimeout;

export const fetchCreditReportData = () =>
  fetchCreditViewer(CreditReportDocument, 'Error fetching credit report url');

const getReports = () => getState_UNSAFE()?.reports;

async function loadReport(isWanted: () => boolean): Promise<void> {
  const subscription = (await fetchCreditReportData())?.experianSubscription;
  if (!isWanted()) return;
  if (!subscription) throw new Error('There is no subscription');
  const { velmorCreditDataUrl: url, nextReportDate, accountAliases } = subscription;
  const failure = chooseCreditFulfillmentFailure(subscription.creditFulfillmentFailures);
  setCreditAlertCount({ count: subscription.creditAlertCount });
  // Stored before the download, so that the failure and the alert count are kept even if the file
  // cannot be fetched.
  setCreditFulfillmentFailure(failure);

  const report = url
    ? await fetchCreditReport(url)
        .then((file) => file && prepareReport(file, accountAliases))
        .catch((error: unknown) => {
          // A lost connection must reach the caller, which plans the reload. Any other error
          // counts as a missing report, which the failure from the service may explain.
          if (getPublicError(error) === UNREACHABLE) throw error;
          return null;
        })
    : null;
  if (!isWanted()) return;
  // A missing report is an error only if no failure explains it; otherwise the load succeeds with
  // null.
  if (!report && !failure) throw new Error('There is no report');

  // Stores the date of the next report, because with the old date, the new report would look
  // outdated.
  const held = getReports()?.experianSubscription;
  if (held && report) setExperianSubscription({ ...held, nextReportDate });
  setFullCreditReportData(report);
  dispatch(setVelmorCreditReportStatusSuccess(report));
}

// Resets the status, so that the screens that show the report load it again.
const reload = createReload(() => {
  // By the time the service answers, a logout or a newer load may have changed the status, which
  // must then be left alone.
  const held = getReports()?.velmorCreditReportStatus;
  if (held && isUnreachable(held)) dispatch(resetVelmorCreditReportStatus());
});

let lastLoad = 0;

export function syncVelmorCreditReportStatus(): void {
  const reports = getReports();
  if (!reports) return;
  const { velmorCreditReportStatus: held, velmorHistoricalCreditDataStatus: history } = reports;
  // A time-out of the score history holds back the report as well.
  const isInErrorTimeout = isTimedOut(held) || isTimedOut(history);
  if (!shouldCallCreditReportQuery({ creditReportStatus: held.status, isInErrorTimeout })) return;

  dispatch(setVelmorCreditReportStatusLoading(true));
  // Ignores the result after a logout, a reset or a newer load.
  const load = ++lastLoad;
  // Both conditions are needed. A logout or reset changes the status but not the number. If load 1
  // is reset and load 2 starts, the status is Loading again, and only the number shows that load 1
  // is outdated.
  const isWanted = () =>
    load === lastLoad &&
    getReports()?.velmorCreditReportStatus.status === CreditReportStatus.Loading;
  loadReport(isWanted).then(reload.reset, (error: unknown) => {
    if (!isWanted()) return;
    const known = getPublicError(error);
    if (known) dispatch(setVelmorCreditReportStatusUnexpectedError(known));
    else dispatch(setVelmorCreditErrorPreparingReport());
    if (known === UNREACHABLE) reload.plan();
  });
}
