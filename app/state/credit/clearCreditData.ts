import { emptyCreditData, setVelmorCreditEnrollmentStatus } from '../slices/reports/creditActions';
import { resetSyncApi } from '../slices/reports/syncApiActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { resetVelmorHistoricalCreditDataStatus } from '../slices/reports/velmorHistoricalCreditDataStatus';
import { dispatch } from '../store/dispatch';

/**
 * Clears the user's credit data. The status records still keep the score history and the report
 * until new ones replace them.
 */
export function clearCreditData(): void {
  emptyCreditData();
  setVelmorCreditEnrollmentStatus(null);
  dispatch(resetVelmorHistoricalCreditDataStatus());
  dispatch(resetVelmorCreditReportStatus());
  dispatch(resetSyncApi());
}
