/*
 * Adds up a week's entries by date, and derives the chart, the total, the average over seven days
 * and the days with the highest spending.
 */
import { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';
import { calculateTotalSpend, type SpendEntry } from './spending';

const DAY_NAMES = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

export function processTotalSpendData(entries: readonly SpendEntry[]) {
  const sums = new Map<string, number>();
  for (const { date, amount } of entries) sums.set(date, (sums.get(date) ?? 0) + amount);
  const chartData = [...sums]
    .map(([date, amount]) => ({ date, amount: Math.max(0, amount) }))
    .sort(byDate);
  // Is 0 if refunds outweigh spending on each day. The filter below then finds no day, because it
  // requires a positive amount.
  const highest = Math.max(0, ...sums.values());
  const totalSpend = Math.max(0, calculateTotalSpend(entries));
  return {
    totalSpend,
    averageDailySpend: Math.round(totalSpend / DAY_NAMES.length),
    highestSpendDayNames: chartData
      .filter(({ amount }) => amount > 0 && amount === highest)
      .map(({ date }) => DAY_NAMES[DateTime.fromISO(date).weekday - 1]!),
    chartData,
  };
}

/**
 * Two names are joined without a comma, and an empty list gives an empty string.
 */
export const formatDayList = (names: string[]): string =>
  names.length < 3 ? names.join(' and ') : `${names.slice(0, -1).join(', ')}, and ${names.at(-1)}`;
