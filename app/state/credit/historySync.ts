/*
 * Loads the credit score history and keeps the state of that load in the store. A sync checks
 * whether a load is due, marks it as running, asks the service for the subscription, downloads the
 * history file named there, and stores the cleaned points. The status record in the store doubles
 * as the token of a load: once another record has replaced it, the result is dropped. A lost
 * connection plans a reset and a new sync, while other failures only leave their error in the
 * status.
 */
import { DateTime } from 'luxon';
import { fetchHistoricalCreditReport, getFileEntries } from '~/api/credit/bureauFiles';
import { recordCreditScoreRange } from '~/api/credit/recordCreditScoreRange';
import {
  omitInvalidHistoricalScorePoints,
  omitRedundantScorePoints,
} from '~/models/credit/cleanScoreHistory';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { mapBasicCreditDataToRecentEvents } from '~/models/credit/mapBasicCreditDataToRecentEvents';
import {
  setBasicCreditData,
  setCreditRecentEvents,
  setExperianSubscription,
} from '../slices/reports/creditActions';
import { HistoricalCreditDataStatus, isTimedOut } from '../slices/reports/loadStatus';
import {
  foundUnenrolledVelmorCreditUser,
  resetVelmorHistoricalCreditDataStatus,
  setVelmorHistoricalCreditDataFetchingError,
  setVelmorHistoricalCreditDataStatusLoading,
  setVelmorHistoricalCreditDataStatusSuccess,
  setVelmorHistoricalCreditUnexpectedError,
} from '../slices/reports/velmorHistoricalCreditDataStatus';
import { dispatch } from '../store/dispatch';
import { getState_UNSAFE } from '../store/getState_UNSAFE';
import { BasicCreditDataDocument } from './BasicCreditData.generated';
import { fetchCreditViewer } from './fetchCreditViewer';
import { createReload, getPublicError, isUnreachable, UNREACHABLE } from './reloadWhenReachable';
import { runVelmorExperianSync } from './syncCreditScoreApi';

export function shouldCallHistoricalCreditDataQuery({
  historicalCreditDataStatus,
  isInErrorTimeout,
  lastCheckedCreditScore,
  timeAtLastLoad,
}: {
  historicalCreditDataStatus: HistoricalCreditDataStatus;
  isInErrorTimeout: boolean;
  lastCheckedCreditScore: string | null;
  timeAtLastLoad: string | null;
}): boolean {
  const now = DateTime.now();
  if (historicalCreditDataStatus === HistoricalCreditDataStatus.Loading) {
    // A load that never reported back blocks others for 24 hours: one started 23 hours ago still
    // blocks, one started 25 hours ago does not. Without a start time it goes on blocking.
    return timeAtLastLoad !== null && DateTime.fromISO(timeAtLastLoad) < now.minus({ hours: 24 });
  }
  // ISO dates sort as text. On 2024-03-10 the left side is 2024-03-09, so a check on 2024-03-10
  // counts as today's and one on 2024-03-09 does not. Null becomes empty text, which sorts before
  // every date.
  const isCheckedToday = now.minus({ days: 1 }).toISODate() < (lastCheckedCreditScore ?? '');
  return !isInErrorTimeout && !isCheckedToday;
}

export async function fetchBasicCreditDataAndUpdateRedux(isWanted = () => true) {
  const viewer = await fetchCreditViewer(BasicCreditDataDocument, 'Error fetching credit data');
  // Checked before anything is stored, so that a late answer cannot overwrite the subscription of
  // a newer session.
  if (!viewer || !isWanted()) return null;
  runVelmorExperianSync();
  setExperianSubscription(viewer.experianSubscription);
  return viewer;
}

const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Returns null for a user whose enrollment with the credit bureau is not complete. */
async function loadHistory(isWanted: () => boolean): Promise<ScorePoint[] | null> {
  const subscription = (await fetchBasicCreditDataAndUpdateRedux(isWanted))?.experianSubscription;
  if (!subscription?.isVerifiedWithExperian) return null;
  const url = subscription.velmorHistoricalCreditDataUrl;
  // Without an address there is no download and the error below is thrown. An empty list is
  // truthy, so it passes as an empty history.
  const entries = url && getFileEntries(await fetchHistoricalCreditReport(url));
  if (!entries) throw new Error('There is no score history');
  const points = entries.map((entry) => ({
    score: toText(entry['score']),
    score_date: toText(entry['score_date']),
  }));
  return omitRedundantScorePoints(omitInvalidHistoricalScorePoints(points));
}

function storeHistory(history: ScorePoint[]): void {
  const held = getState_UNSAFE()?.reports.creditRecentEvents?.events ?? [];
  // The alerts do not come from the history file, so they are carried over; all other events are
  // replaced.
  const alerts = held.filter(({ type }) => type === 'CreditAlert');
  dispatch(setCreditRecentEvents([...mapBasicCreditDataToRecentEvents(history), ...alerts]));
  setBasicCreditData(history);
  dispatch(setVelmorHistoricalCreditDataStatusSuccess(history));
  recordCreditScoreRange(history);
}

const getStatus = () => getState_UNSAFE()?.reports.velmorHistoricalCreditDataStatus;

const reload = createReload(() => {
  const held = getStatus();
  // The status may have changed since the reload was planned, so only a status that still holds
  // the lost connection is reset.
  if (held && isUnreachable(held)) resetAndSyncVelmorHistoricalCreditDataStatus();
});

export function syncVelmorHistoricalCreditDataStatus(): void {
  const held = getStatus();
  if (!held) return;
  const { status, timeAtLastLoad } = held;
  // Only a success counts as a check. After a failure, the error time-out alone decides when to
  // try again.
  const checkedAt = status === HistoricalCreditDataStatus.Success ? timeAtLastLoad : null;
  const isDue = shouldCallHistoricalCreditDataQuery({
    historicalCreditDataStatus: status,
    isInErrorTimeout: isTimedOut(held),
    lastCheckedCreditScore: checkedAt && DateTime.fromISO(checkedAt).toISODate(),
    timeAtLastLoad,
  });
  if (!isDue) return;

  // Must come before the record is read below. This puts a new record in place, and with the
  // earlier one the load would count as replaced from the start.
  dispatch(setVelmorHistoricalCreditDataStatusLoading(true));
  // Ignores the result if a logout, a reset or a newer load has replaced the status record.
  const own = getStatus();
  const isWanted = () => getStatus() === own;
  loadHistory(isWanted).then(
    (history) => {
      if (!isWanted()) return;
      reload.reset();
      if (history) storeHistory(history);
      else dispatch(foundUnenrolledVelmorCreditUser());
    },
    (error: unknown) => {
      if (!isWanted()) return;
      const known = getPublicError(error);
      if (known) dispatch(setVelmorHistoricalCreditUnexpectedError(known));
      else dispatch(setVelmorHistoricalCreditDataFetchingError());
      // Planned after the error is stored, because the reload acts only while the status holds
      // that error.
      if (known === UNREACHABLE) reload.plan();
    },
  );
}

export function resetAndSyncVelmorHistoricalCreditDataStatus(): void {
  // Without the reset, a running load, a check made today or an error time-out could make the sync
  // return early.
  dispatch(resetVelmorHistoricalCreditDataStatus());
  syncVelmorHistoricalCreditDataStatus();
}

export const refetchBasicCreditScoreData = (): void => syncVelmorHistoricalCreditDataStatus();
