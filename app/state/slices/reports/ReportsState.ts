import type {
  CreditFulfillmentFailure,
  CreditReport,
  ExperianSubscription,
  ScorePoint,
} from '~/models/credit/CreditReport';
import type { OfferCategory } from '~/models/credit/offerCategories';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import type { CreditScoreNavigationStatus } from './creditScoreNavigationStatus';
import type { SyncStatus } from './syncApiActions';
import type { ReportStatus } from './velmorCreditReportStatus';
import type { HistoryStatus } from './velmorHistoricalCreditDataStatus';

/** What is known of one subscription. */
export interface CreditData {
  hasRecordedScore: unknown;
  experianSubscription: ExperianSubscription | null;
  basicCreditData: readonly ScorePoint[] | null;
  basicCreditDataLoading: boolean;
  fullCreditReportData: CreditReport | null;
  fullCreditReportDataLoading: boolean;
  creditRecentEvents: { events: readonly RecentEvent[]; dateFetched: string | null } | null;
  creditAlertCount: number | null;
  creditFulfillmentFailure: CreditFulfillmentFailure | null;
  offerEligibility: { eligibleCategories: readonly OfferCategory[]; updatedAt: string } | null;
}

export interface CreditFields extends CreditData {
  velmorCreditEnrollmentStatus: string | null;
  isEligibleForVelmorCreditScore: boolean;
  syncCreditScoreApi: SyncStatus;
  creditScoreNavigationStatus: CreditScoreNavigationStatus;
  velmorHistoricalCreditDataStatus: HistoryStatus;
  velmorCreditReportStatus: ReportStatus;
}

export interface ReportsState extends CreditFields {
  /** Shared by the screens of spending, categories, tags and budgets. */
  timePeriod: TimePeriod;
  autoFillCreditScoreOnboarding: boolean;
  autoFillMockCreditScoreData: boolean;
  injectMockPaymentHistoryAccounts: boolean;
}
