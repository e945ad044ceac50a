import { DateTime } from 'luxon';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';
import type { AmountOnDay } from './getCumulativesForMonth';

export interface BarDateParts {
  year: number;
  quarter: number;
  month: number;
  day: number;
}

/** One bar. Its amounts are never below 0. */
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

interface Histories {
  earningsByInterval: readonly AmountOnDay[];
  spendingByInterval: readonly AmountOnDay[];
  interval: IntervalType;
}

/** Joins income and spending into one point per period, oldest first; months add up to quarters. */
export function consolidateHistoricalNavTransactions({
  earningsByInterval,
  spendingByInterval,
  interval,
}: Histories): ConsolidatedPoint[] {
  const bars = new Map<string, ConsolidatedPoint>();
  const points = earningsByInterval
    .map((earned, index) => ({ ...earned, spent: spendingByInterval[index]?.amount ?? 0 }))
    .sort((a, b) => a.date.localeCompare(b.date));
  for (const { date, amount, spent } of points) {
    const dateTime = DateTime.fromISO(date);
    const { year, quarter, month, day } = dateTime;
    const dateParts = { year, quarter, month, day };
    const aggregationKey = KEYS[interval](dateParts);
    const empty = { dateParts, dateTime, aggregationKey, earningAmount: 0, spendingAmount: 0 };
    const bar = bars.get(aggregationKey) ?? empty;
    bar.earningAmount += Math.abs(amount);
    bar.spendingAmount += spent;
    bars.set(aggregationKey, bar);
  }
  // Only now: a month of refunds lowers its quarter's bar as it lowers the quarter's total.
  return [...bars.values()].map((bar) => ({
    ...bar,
    spendingAmount: Math.max(0, bar.spendingAmount),
  }));
}
