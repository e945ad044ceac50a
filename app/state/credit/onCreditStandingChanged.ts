import { setCreditFulfillmentFailure } from '../slices/reports/creditActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { resetVelmorHistoricalCreditDataStatus } from '../slices/reports/velmorHistoricalCreditDataStatus';
import { dispatch } from '../store/dispatch';
import { syncCreditScoreApi } from './syncCreditScoreApi';

/** After verifying, migrating or disenrolling, earlier failures and their time-outs are void. */
export function onCreditStandingChanged(): void {
  setCreditFulfillmentFailure(null);
  dispatch(resetVelmorHistoricalCreditDataStatus());
  dispatch(resetVelmorCreditReportStatus());
  syncCreditScoreApi();
}
