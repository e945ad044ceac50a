import { setCreditFulfillmentFailure } from '../slices/reports/creditActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { dispatch } from '../store/dispatch';
import { resetAndSyncVelmorHistoricalCreditDataStatus } from './historySync';
import { syncCreditScoreApi } from './syncCreditScoreApi';

/** After verifying, migrating or disenrolling, earlier failures and their time-outs are void. */
export function onCreditStandingChanged(): void {
  setCreditFulfillmentFailure(null);
  dispatch(resetVelmorCreditReportStatus());
  syncCreditScoreApi();
  resetAndSyncVelmorHistoricalCreditDataStatus();
}
