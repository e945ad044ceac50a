import { syncVelmorExperianUser } from '~/mutations/credit/syncVelmorExperianUser';
import { useScrambledDemoModeStore } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { logger } from '~/utilities/logger/logger';
import { debounceTrailing } from '~/utilities/timing/debounceTrailing';
import { setVelmorCreditEnrollmentStatus } from '../slices/reports/creditActions';
import {
  setSyncApiError,
  setSyncApiLoading,
  setSyncApiSuccess,
} from '../slices/reports/syncApiActions';
import type { AppThunk } from '../store/AppStore';
import { bindActionCreator } from '../store/bindActionCreator';
import { getState_UNSAFE } from '../store/getState_UNSAFE';
import { waitForStoreState } from '../store/waitForStoreState';

const SETTLE_TIMEOUT_MS = 20_000;
const DEBOUNCE_MS = 1000;

async function fetchEnrollmentStatus(): Promise<string | null> {
  // Sends no mutation in demo mode, because every mutation there shows an alert that asks the user
  // to leave demo mode.
  if (useScrambledDemoModeStore.getState().isScrambled) {
    return getState_UNSAFE()?.reports.velmorCreditEnrollmentStatus ?? null;
  }
  const { data } = await syncVelmorExperianUser({});
  return data?.syncVelmorExperianUser?.syncStatus ?? null;
}

export const syncCreditScoreApiActionCreator = (): AppThunk => (dispatch) => {
  dispatch(setSyncApiLoading());
  fetchEnrollmentStatus().then(
    (status) => {
      dispatch(setSyncApiSuccess(status));
      setVelmorCreditEnrollmentStatus(status);
    },
    () => dispatch(setSyncApiError()),
  );
};

/**
 * Asks the service for the user's enrollment status at the credit bureau, and stores it. To wait
 * for the result, call `waitForSyncStatusToSettle`.
 */
export const syncCreditScoreApi = bindActionCreator(syncCreditScoreApiActionCreator);

export const waitForSyncStatusToSettle = (): Promise<void> =>
  waitForStoreState(
    ({ reports }) => ['success', 'error'].includes(reports.syncCreditScoreApi.status),
    SETTLE_TIMEOUT_MS,
  );

const syncSoon = debounceTrailing(() => {
  fetchEnrollmentStatus().then(
    setVelmorCreditEnrollmentStatus,
    // Keeps the stored status, so that a user who is locked out of the enrollment stays locked out.
    (error: unknown) => logger.warn('Error syncing Velmor Experian User', { error }),
  );
}, DEBOUNCE_MS);

/**
 * Like `syncCreditScoreApi`, but does not record in the store whether the request is running, done
 * or failed. Several calls in a short time cause only one request.
 */
export const runVelmorExperianSync = (): void => syncSoon();
