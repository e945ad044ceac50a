import { emptyCreditData, setVelmorCreditEnrollmentStatus } from '../slices/reports/creditActions';
import { resetSyncApi } from '../slices/reports/syncApiActions';
import { resetVelmorCreditReportStatus } from '../slices/reports/velmorCreditReportStatus';
import { resetVelmorHistoricalCreditDataStatus } from '../slices/reports/velmorHistoricalCreditDataStatus';
import { dispatch } from '../store/dispatch';

/** The history and the report that the status records hold stay until new ones replace them. */
export function clearCreditData(): void {
  emptyCreditData();
  setVelmorCreditEnrollmentStatus(null);
  dispatch(resetVelmorHistoricalCreditDataStatus());
  dispatch(resetVelmorCreditReportStatus());
  dispatch(resetSyncApi());
}
