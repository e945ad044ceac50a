import type { DateTime } from 'luxon';
import { calculateTotalSpend, type SpendEntry } from './spending';

export interface WeekBar {
  startDate: string;
  endDate: string;
  amount: number;
}

const toBar = (monday: DateTime, total: number): WeekBar => ({
  startDate: monday.toISODate()!,
  endDate: monday.plus({ days: 6 }).toISODate()!,
  amount: Math.max(0, total),
});

/**
 * Refunds can make the total of a week negative. The chart shows such a week as 0, but the returned
 * `difference` uses the negative total.
 */
export function processSpendComparisonData(
  previousWeek: readonly SpendEntry[],
  currentWeek: readonly SpendEntry[],
  previousWeekStart: DateTime,
  startDate: DateTime,
) {
  const previous = calculateTotalSpend(previousWeek);
  const current = calculateTotalSpend(currentWeek);
  const chartData = [toBar(previousWeekStart, previous), toBar(startDate, current)] as const;
  return {
    previousWeekTotal: chartData[0].amount,
    currentWeekTotal: chartData[1].amount,
    difference: Math.abs(previous - current),
    spentLess: current < previous,
    chartData,
  };
}
