/*
 * Describes the reports slice in layers that match how the reducer clears it. `CreditData` holds
 * the fields that emptying the credit data sets back, `CreditFields` adds what a session reset
 * also restores, and `ReportsState` adds the time period and three switches. The four status
 * records inside `CreditFields` are changed by partial merges, so a field that an action does not
 * name keeps its value.
 */
import type {
  CreditFulfillmentFailure,
  CreditReport,
  ExperianSubscription,
  ScorePoint,
} from '~/models/credit/CreditReport';
import type { OfferCategory } from '~/models/credit/offerCategories';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import type { LoadStatus } from './loadStatus';

export interface CreditData {
  hasRecordedScore: unknown;
  experianSubscription: ExperianSubscription | null;
  basicCreditData: readonly ScorePoint[] | null;
  basicCreditDataLoading: boolean;
  fullCreditReportData: CreditReport | null;
  fullCreditReportDataLoading: boolean;
  /**
   * Null until events are stored, which differs from a record with an empty list. The reducer
   * writes `dateFetched` as null whenever it stores events.
   */
  creditRecentEvents: { events: readonly RecentEvent[]; dateFetched: string | null } | null;
  creditAlertCount: number | null;
  creditFulfillmentFailure: CreditFulfillmentFailure | null;
  offerEligibility: { eligibleCategories: readonly OfferCategory[]; updatedAt: string } | null;
}

export interface SyncStatus {
  loading: boolean;
  status: 'unintialized' | 'loading' | 'success' | 'error';
  lastSyncedAt: string | null;
  enrollmentStatus: string | null;
}

export type NavigationStatus =
  | 'not_initialized'
  | 'not_enrolled'
  | 'enrolled_not_verified'
  | 'enrolled'
  | 'needs_to_be_migrated';

export interface CreditScoreNavigationStatus {
  navigationStatus: NavigationStatus;
  /**
   * A failed query sets this time too, whereas a failed sync leaves `SyncStatus.lastSyncedAt` as
   * it was.
   */
  lastSyncedAt: string | null;
  queryStatus: 'uninitialized' | 'loading' | 'success' | 'error';
  previousSyncEnrollmentStatus: string | null;
}

export interface HistoryStatus extends LoadStatus {
  basicCreditData: readonly ScorePoint[] | null;
  /**
   * Set when loading is switched on or off and when the user turns out not to be enrolled, so it
   * does not prove that data arrived.
   */
  timeAtLastLoad: string | null;
}

export interface ReportStatus extends LoadStatus {
  fullCreditReport: CreditReport | null;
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
  /** The selected period, which the screens for spending, categories, tags and budgets share. */
  timePeriod: TimePeriod;
  autoFillCreditScoreOnboarding: boolean;
  autoFillMockCreditScoreData: boolean;
  injectMockPaymentHistoryAccounts: boolean;
}
