/*
 * Converts the plan's monthly data into month tiles, account rows, ring figures and analytics
 * totals. The functions accept null or undefined data and then return empty lists or zeros, so
 * callers can use them before a plan has loaded. Amounts stay in cents, and the ring figures also
 * supply the type on which the ring texts build.
 */
import { DateTime } from 'luxon';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { MonthDetails, PlanAccount } from './planAccounts';

export interface MonthTile {
  month: number;
  year: number;
  percentComplete: number;
  disabled?: boolean;
}

type Month = Pick<MonthTile, 'month' | 'year'>;

const LEAST_TILES = 5;

export const mapToMonthSelectorData = (
  history: readonly { monthStart: string; ringPercent: number }[] | null | undefined,
): MonthTile[] =>
  (history ?? []).map(({ monthStart, ringPercent }) => {
    // The history holds a fraction while tiles hold a percentage, so 0.42 becomes 42.
    const { month, year } = DateTime.fromISO(monthStart);
    return { month, year, percentComplete: ringPercent * 100 };
  });

export const startOfTile = ({ month, year }: Month): DateTime => DateTime.local(year, month, 1);

/**
 * Returns future months, which fill the month selector while the plan has fewer than five months.
 */
export function getFutureDates(months: readonly MonthTile[]): MonthTile[] {
  // Relies on the months being in ascending order. Three tiles ending in November are followed by
  // December and January, while an empty list yields five tiles from the current month on.
  const last = months.at(-1);
  const first = last ? startOfTile(last).plus({ months: 1 }) : DateTime.local();
  return Array.from({ length: Math.max(0, LEAST_TILES - months.length) }, (_, index) => {
    // Counts from the first month each time. Luxon shortens the day where needed, so January 31
    // plus one month is still in February and no month is skipped.
    const { month, year } = first.plus({ months: index });
    return { month, year, percentComplete: 0, disabled: true };
  });
}

export const mapToAccountRowsData = (
  entries: readonly PlanAccount[] | null | undefined,
  { month, year }: Month,
) =>
  [...(entries ?? [])]
    .sort((a, b) => a.payoffOrder - b.payoffOrder)
    .flatMap(({ account, ...entry }) =>
      account
        ? [
            {
              accountId: account.id,
              isTopPriority: entry.isPriority === 1,
              isPaidOff: entry.leftToPayCents === 0,
              label: account.name,
              value: `${formatWholeAmount(entry.paidCappedThisMonthCents ?? 0)} / ${formatWholeAmount(entry.monthlyObligationCents ?? 0)}`,
              month,
              year,
              originalCommitmentCents: entry.originalCommitmentCents ?? 0,
              monthlyObligationCents: entry.monthlyObligationCents ?? 0,
              leftToPayCents: entry.leftToPayCents,
              spendThisMonthCents: entry.spendThisMonthCents ?? 0,
              institution: account.institution,
            },
          ]
        : [],
    );

export type AccountRowData = ReturnType<typeof mapToAccountRowsData>[number];

export function mapToRingCardData(details: MonthDetails | null | undefined) {
  const unpaidCardCount = details?.accounts?.filter((card) => card.leftToPayCents > 0).length ?? 0;
  const totalPaidCents = details?.totalPaidCappedCents ?? 0;
  const totalObligationCents = details?.totalObligationCents ?? 0;
  // Without an obligation the share is 0, which avoids a division by zero. Paying 50000 of 80000
  // gives 62.5, rounded to 63.
  const share =
    totalObligationCents > 0 ? Math.round((totalPaidCents * 100) / totalObligationCents) : 0;
  return {
    unpaidCardCount,
    // While money is left to pay, the ring stops at 99 percent, because rounding could show 100
    // percent too early.
    percentage: Math.max(0, Math.min(unpaidCardCount > 0 ? 99 : 100, share)),
    totalPaidCents,
    totalObligationCents,
    totalCommitmentCents: details?.totalCommitmentCents ?? 0,
  };
}

export type RingCardData = ReturnType<typeof mapToRingCardData>;

export function calculateAnalyticsData(entries: readonly PlanAccount[] | null | undefined) {
  const cards = entries ?? [];
  const sum = (centsOf: (card: PlanAccount) => number | null | undefined) =>
    cards.reduce((total, card) => total + (centsOf(card) ?? 0), 0);
  // Cards with no detected minimum, or a minimum of zero, are left out here, so they count neither
  // as detected nor as made. Among the rest, a missing remaining amount counts as paid.
  const minimums = cards
    .map(({ account }) => account?.liabilityDetails)
    .filter((details) => (details?.minimumPaymentAmountCents ?? 0) > 0);
  return {
    totalOriginalGoalCommitment: sum((card) => card.originalCommitmentCents),
    totalLeftToPayCommitment: sum((card) => card.leftToPayCents),
    totalPaymentAmount: sum((card) => card.paidCappedThisMonthCents),
    totalAmountSpent: sum((card) => card.spendThisMonthCents),
    totalObligationAmount: sum((card) => card.monthlyObligationCents),
    totalDebtBalance: sum((card) => card.account?.currentBalance),
    numberOfDebts: cards.length,
    numberOfDebtCommitmentsMet: cards.filter((card) => !card.leftToPayCents).length,
    minimumPaymentsDetected: minimums.length,
    minimumPaymentsMade: minimums.filter(
      (details) => (details?.remainingMinimumPaymentAmountCents ?? 0) <= 0,
    ).length,
  };
}
