import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useNetWorthChartData } from '~/component-library/charts';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { getGraphPoints } from '~/models/accounts/getGraphPoints';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { intervalDiffFromStartDate } from '~/models/chart/intervalDiffFromStartDate';
import { useScrollLock } from './useScrollLock';

interface Options {
  /** The balances of both histories may be in any order. */
  sixMonthDailyHistory: readonly BalanceEntry[];
  allWeeklyHistory: readonly BalanceEntry[];
  /** The displayed time range in months. Defaults to one month. */
  userSelectedHistoryRange?: number | null | undefined;
  touchedCoordinates: TouchedCoordinates | null;
  /** Extends the line to today, even if the last balance is old. */
  ensureEndingExtentIsNow?: boolean | undefined;
  isManualAccount?: boolean | undefined;
}

const withTotals = (entries: readonly BalanceEntry[]) =>
  entries.map((entry) => ({ ...entry, total: entry.balanceCents }));

/**
 * Calculates the line and the axes of a balance chart. Returns null if there are no daily balances.
 */
export function useChartData({
  sixMonthDailyHistory,
  allWeeklyHistory,
  userSelectedHistoryRange = null,
  touchedCoordinates,
  ensureEndingExtentIsNow = false,
  isManualAccount = false,
}: Options) {
  const { isScrolling, onScroll } = useScrollLock();
  const data = useMemo(
    () => ({
      sixMonthDailyHistory: withTotals(sixMonthDailyHistory),
      allWeeklyHistory: withTotals(allWeeklyHistory),
    }),
    [sixMonthDailyHistory, allWeeklyHistory],
  );
  const chart = useNetWorthChartData({
    data,
    userSelectedHistoryRange,
    // Ignores touches while the page scrolls. Otherwise, a finger that scrolls the page would also
    // select a point of the chart.
    touchedCoordinates: isScrolling ? null : touchedCoordinates,
    isManualAccount,
  });
  const { graphRange, interval, relevantHistory, yMin } = chart ?? {};

  const drawn = useMemo(() => {
    if (!graphRange || !interval || !relevantHistory || yMin === undefined) return null;
    const today = DateTime.now();
    const startDate = today.minus({ months: graphRange });
    const balanceHistoryForGraph = getGraphPoints({
      relevantHistory,
      allEntries: [...data.allWeeklyHistory, ...data.sixMonthDailyHistory],
      startDate: startDate.toISODate(),
      today,
      ensureEndingExtentIsNow,
      yMin,
    });
    const positions = balanceHistoryForGraph.map(({ date }) =>
      intervalDiffFromStartDate({ date, interval, startDate }),
    );
    return {
      balanceHistoryForGraph,
      getX: ({ index }: { index: number }) => positions[index] ?? 0,
      getY: ({ index }: { index: number }) => balanceHistoryForGraph[index]?.balanceCents ?? 0,
    };
  }, [data, graphRange, interval, relevantHistory, yMin, ensureEndingExtentIsNow]);

  return useMemo(() => {
    if (!chart || !drawn) return null;
    const touchedBalance = chart.closestTouchedDataPoint;
    return {
      ...chart,
      ...drawn,
      yMax: Math.abs(chart.yMax),
      relevantBalanceHistory: chart.relevantHistory,
      noRelevantBalanceData: chart.relevantHistory.length === 0,
      touchedBalance,
      onScroll,
      scrollEnabled: !touchedBalance,
    };
  }, [chart, drawn, onScroll]);
}

export type BalanceChartData = NonNullable<ReturnType<typeof useChartData>>;
