import { setCreditFulfillmentFailure } from '../slices/reports/creditActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { dispatch } from '../store/dispatch';
import { resetAndSyncVelmorHistoricalCreditDataStatus } from './historySync';
import { syncCreditScoreApi } from './syncCreditScoreApi';

/**
 * Loads the credit data again after the user's enrollment has changed, for example because they
 * have verified their identity. Skips the pause that normally follows a failed load.
 */
export function onEnrollmentChanged(): void {
  setCreditFulfillmentFailure(null);
  dispatch(resetVelmorCreditReportStatus());
  syncCreditScoreApi();
  resetAndSyncVelmorHistoricalCreditDataStatus();
}
