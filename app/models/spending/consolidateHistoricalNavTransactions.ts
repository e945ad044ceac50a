import { DateTime } from 'luxon';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';
import type { AmountOnDay } from './getCumulativesForMonth';

export interface BarDateParts {
  year: number;
  quarter: number;
  month: number;
  day: number;
}

/** A period in the bar chart. Its amounts are never negative. */
export interface ConsolidatedPoint {
  dateParts: BarDateParts;
  dateTime: DateTime;
  earningAmount: number;
  spendingAmount: number;
  aggregationKey: string;
}

const KEYS: Record<IntervalType, (parts: BarDateParts) => string> = {
  week: ({ year, month, day }) => `${year}-${month}-${day}`,
  month: ({ year, month }) => `${year}-${month}`,
  quarter: ({ year, quarter }) => `${year}Q${quarter}`,
  year: ({ year }) => String(year),
};

/**
 * Adds up the points of one period. If refunds exceed the spending, the total is 0 instead of
 * negative.
 */
function aggregateHistoryValues(group: ConsolidatedPoint[]): ConsolidatedPoint {
  const sum = (field: 'earningAmount' | 'spendingAmount') =>
    Math.max(
      0,
      group.reduce((total, point) => total + point[field], 0),
    );
  return {
    ...group[0]!,
    earningAmount: sum('earningAmount'),
    spendingAmount: sum('spendingAmount'),
  };
}

interface Histories {
  earningsByInterval: readonly AmountOnDay[];
  spendingByInterval: readonly AmountOnDay[];
  interval: IntervalType;
}

/**
 * Combines income and spending into one point per period, oldest first. For quarters, adds up the
 * months.
 */
export function consolidateHistoricalNavTransactions({
  earningsByInterval,
  spendingByInterval,
  interval,
}: Histories): ConsolidatedPoint[] {
  const groups = new Map<string, ConsolidatedPoint[]>();
  const points = earningsByInterval
    .map(({ date, amount }, index) => {
      const dateTime = DateTime.fromISO(date);
      const { year, quarter, month, day } = dateTime;
      const dateParts = { year, quarter, month, day };
      return {
        dateParts,
        dateTime,
        aggregationKey: KEYS[interval](dateParts),
        earningAmount: Math.abs(amount),
        spendingAmount: spendingByInterval[index]?.amount ?? 0,
      };
    })
    .sort((a, b) => a.dateTime.toMillis() - b.dateTime.toMillis());
  for (const point of points) {
    groups.set(point.aggregationKey, [...(groups.get(point.aggregationKey) ?? []), point]);
  }
  return [...groups.values()].map(aggregateHistoryValues);
}
