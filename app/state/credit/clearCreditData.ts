import { emptyCreditData, setVelmorCreditEnrollmentStatus } from '../slices/reports/creditActions';
import { resetSyncApi } from '../slices/reports/syncApiActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { resetVelmorHistoricalCreditDataStatus } from '../slices/reports/velmorHistoricalCreditDataStatus';
import { dispatch } from '../store/dispatch';

/**
 * Clears the user's credit data, but keeps copies of the old scores and report. Screens show these
 * copies until the new data has loaded.
 */
export function clearCreditData(): void {
  emptyCreditData();
  setVelmorCreditEnrollmentStatus(null);
  dispatch(resetVelmorHistoricalCreditDataStatus());
  dispatch(resetVelmorCreditReportStatus());
  dispatch(resetSyncApi());
}
