import { DateTime, type Interval } from 'luxon';
import { getMonthAbbreviationForIndex } from '~/utilities/dates/monthNames';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';
import type { BarDateParts } from './consolidateHistoricalNavTransactions';

const MAX_BAR_HEIGHT = 52;
const MIN_BAR_HEIGHT = 0.5;
const OUTLIER_CAP_SIZE = 6;

/**
 * Only this many of the latest periods determine the chart’s scale, because about as many bars fit
 * on the screen.
 */
const BARS_THAT_SET_THE_SCALE = 7;
/**
 * Income bars are cut off at this multiple of the highest spending. Otherwise, a large income would
 * make all other bars very small.
 */
const OUTLIER_FACTOR = 1.3;

/** Returns the amount whose bar has the full height. */
export function calculateOverflowCapThreshold(
  points: readonly { earningAmount: number; spendingAmount: number }[],
): number {
  const latest = points.slice(-BARS_THAT_SET_THE_SCALE);
  const income = Math.max(0, ...latest.map(({ earningAmount }) => earningAmount));
  const spend = Math.max(0, ...latest.map(({ spendingAmount }) => spendingAmount));
  return Math.max(spend, Math.min(income, spend * OUTLIER_FACTOR));
}

/** Returns the height in px. */
export function getBarHeight({ value, maxValue }: { value: number; maxValue: number }): number {
  if (value > maxValue) return MAX_BAR_HEIGHT - OUTLIER_CAP_SIZE;
  return maxValue === 0 ? 0 : Math.max(MIN_BAR_HEIGHT, (value / maxValue) * MAX_BAR_HEIGHT);
}

const LABELS: Record<IntervalType, (parts: BarDateParts) => string> = {
  week: ({ month, day }) => `${month}/${day}`,
  month: ({ month }) => getMonthAbbreviationForIndex(month - 1),
  quarter: ({ quarter, year }) => `Q${quarter} '${String(year).slice(-2)}`,
  year: ({ year }) => String(year),
};

export const getLabel = (bar: { dateParts: BarDateParts; intervalType: IntervalType }): string =>
  LABELS[bar.intervalType](bar.dateParts);

/** Whether the bar belongs to the selected period. */
export function intervalContainsDate(bar: {
  enclosingInterval: Interval;
  dateParts: BarDateParts;
  innerIntervalType: IntervalType;
}): boolean {
  const { year, month, day } = bar.dateParts;
  return bar.enclosingInterval.contains(
    DateTime.local(year, month, day).startOf(bar.innerIntervalType),
  );
}
