/*
 * Defines the analytics events of the debt paydown screens. Two small factories bind an event name
 * and return a tracker for month data or row data, so trackers of the same kind send the same
 * properties. Row trackers expect the output of `toRowAnalytics`, not a raw row.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { AccountRowData, calculateAnalyticsData } from '~/models/debtPaydown/monthRecords';
import type { CardAccount } from '~/models/debtPaydown/planAccounts';

type MonthAnalytics = ReturnType<typeof calculateAnalyticsData> & { month: number; year: number };

/**
 * Amounts stay in cents although the property names no longer say so. A row without a short
 * institution name is reported as 'Unknown institution'.
 */
export const toRowAnalytics = (row: AccountRowData) => ({
  month: row.month,
  year: row.year,
  debtType: row.label,
  institutionName: row.institution.short_name ?? 'Unknown institution',
  originalGoalCommitment: row.originalCommitmentCents,
  monthlyObligation: row.monthlyObligationCents,
  leftToPayCommitment: row.leftToPayCents,
  amountSpent: row.spendThisMonthCents,
});

export type RowAnalytics = ReturnType<typeof toRowAnalytics>;

/**
 * Builds properties only and sends nothing; a null or undefined goal is passed on unchanged.
 */
export const describeDebt = (account: CardAccount, goalAmount: number | null | undefined) => ({
  debtType: 'Credit Card',
  institutionName: account.institution.name,
  balance: account.currentBalance,
  goalAmount,
});

/**
 * `entryPoint` must be passed explicitly, even when it is undefined.
 */
const ofMonth = (event: string) => (month: MonthAnalytics, entryPoint: string | undefined) =>
  trackEvent(event, { ...month, entryPoint });

const ofRow = (event: string) => (row: RowAnalytics) => trackEvent(event, row);

export const trackMonthlyProgressViewed = ofMonth('Debt Paydown Monthly Progress Viewed');
export const trackPreviousMonthTapped = ofMonth('Debt Paydown Previous Month Tapped');
export const trackMonthlyProgressDebtAccountTapped = ofRow(
  'Debt Paydown Monthly Progress Debt Account Tapped',
);
export const trackTransactionScreenViewed = ofRow('Debt Paydown Transaction Screen Viewed');
export const trackTransactionScreenClosed = ofRow('Debt Paydown Transaction Screen Closed');

export const trackTopPriorityInfoIconTapped = (properties: { screenName: string }) =>
  trackEvent('Debt Paydown Top Priority Info Icon Tapped', properties);

export const trackTopPriorityInfoIconClosed = () =>
  trackEvent('Debt Paydown Top Priority Info Icon Closed');
