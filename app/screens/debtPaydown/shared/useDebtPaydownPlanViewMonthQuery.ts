/*
 * Loads the plan details of one month and derives what the month screens show: account rows, ring
 * card data, analytics and dates. The derived records are memoized on the response and month,
 * while the status flags are worked out again on each render from the query state.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { DebtPaydownPlanViewMonthDocument } from '~/models/debtPaydown/DebtPaydownPlanViewMonth.generated';
import {
  calculateAnalyticsData,
  mapToAccountRowsData,
  mapToRingCardData,
} from '~/models/debtPaydown/monthRecords';

export function useDebtPaydownPlanViewMonthQuery(monthDateTime: DateTime) {
  const { month, year } = monthDateTime;
  const [{ data, fetching, stale }] = useQuery({
    query: DebtPaydownPlanViewMonthDocument,
    variables: { selectedMonth: monthDateTime.toFormat('yyyy-MM') },
    isEssential: true,
  });
  const details = data?.viewer?.debtPaydownMonthlyDetails;

  // Depends on the month and year numbers, not on `monthDateTime`: the current-month hook below
  // creates a new DateTime on each render, which would defeat the memo.
  const records = useMemo(() => {
    const planAccounts = [...(details?.accounts ?? [])];
    return {
      planId: details?.planId ?? null,
      planAccounts,
      totalCommitmentCents: details?.totalCommitmentCents ?? 0,
      totalOriginalCommitmentCents: details?.totalOriginalCommitmentCents ?? 0,
      accountRowsData: mapToAccountRowsData(planAccounts, { month, year }),
      ringCardData: mapToRingCardData(details),
      analyticsData: calculateAnalyticsData(planAccounts),
      planCreatedAt: details?.planCreatedAt ? DateTime.fromISO(details.planCreatedAt) : null,
      oldestDebitDate: details?.oldestDebitDate
        ? DateTime.fromISO(details.oldestDebitDate)
        : undefined,
    };
  }, [details, month, year]);

  // Once fetching ends, two accounts give `isDataReady`, and details with no accounts give
  // `hasNoCards`. Missing details give neither, and count as gone only when the result is not
  // stale.
  return {
    ...records,
    isDataReady: !fetching && records.planAccounts.length > 0,
    hasNoCards: !fetching && Boolean(details) && records.planAccounts.length === 0,
    /** Whether the plan has been deleted, perhaps on another device. */
    isGone: !fetching && !stale && data !== undefined && !details,
  };
}

export const useDebtPaydownPlanViewCurrentMonth = () =>
  useDebtPaydownPlanViewMonthQuery(DateTime.local().startOf('month'));
