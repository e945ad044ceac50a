import { DateTime } from 'luxon';
import { byDate } from '~/utilities/dates/byDate';
import type { ChartDataPoint, ChartHistory, ChartInterval } from './ChartDataPoint';
import { findClosestDataPoint } from './findClosestDataPoint';
import { getHistoryRangeOptions, type HistoryRangeOption } from './getHistoryRangeOptions';
import { getVerticalBounds } from './getVerticalBounds';
import { intervalDiffFromStartDate } from './intervalDiffFromStartDate';
import { reducePoints } from './reducePoints';

type Accessor = (position: { index: number }) => number;

export interface ChartData<Point extends ChartDataPoint> {
  /** In months. */
  graphRange: number;
  historyRangeOptions: HistoryRangeOption[];
  /** The points of the drawn line, oldest first. */
  relevantHistory: readonly Point[];
  /** Returns the days or weeks from the start of the range to a point. */
  getX: Accessor;
  /** In cents. */
  getY: Accessor;
  xMin: number;
  xMax: number;
  yMin: number;
  yMax: number;
  interval: ChartInterval;
}

interface ShapedChart<Point extends ChartDataPoint> {
  chart: ChartData<Point>;
  /**
   * Returns the point nearest to the user’s finger. `dragPositionRatio` is the finger’s position,
   * from 0 (left) to 1 (right).
   */
  findTouchedPoint: (dragPositionRatio: number) => Point | null;
}

interface Options<Point extends ChartDataPoint> {
  data: ChartHistory<Point>;
  /** In months. */
  range: number;
  isManualAccount: boolean;
}

/** The largest number of points in the chart’s line. More would take too long to draw. */
const MOST_POINTS = 90;

/** Charts of up to this many months have one point per day. Longer ones have one per week. */
const DAILY_MONTHS = 6;

/** Converts a history to the data of an area chart. Returns null if there are no daily points. */
export function getChartData<Point extends ChartDataPoint>({
  data,
  range,
  isManualAccount,
}: Options<Point>): ShapedChart<Point> | null {
  const daily = data.sixMonthDailyHistory;
  if (!daily?.[0]) return null;
  const history = data.allWeeklyHistory?.length ? data.allWeeklyHistory : daily;
  const earliest = history.toSorted(byDate)[0] ?? daily[0];

  const now = DateTime.now();
  const monthsOfHistory = Math.round(
    now.endOf('month').diff(DateTime.fromISO(earliest.date), 'months').months,
  );
  const startDate = now.minus({ months: range });
  const start = startDate.toISODate();
  const today = now.toISODate();

  const interval = Math.min(range, monthsOfHistory) <= DAILY_MONTHS ? 'day' : 'week';
  const points = (interval === 'day' ? daily : history)
    // Leaves out days without a total, because they would appear as $0.
    .filter(({ date, total }) => date >= start && date <= today && Number.isFinite(total))
    .toSorted(byDate);
  const relevantHistory = reducePoints(points, MOST_POINTS);
  const toPosition = (date: string) => intervalDiffFromStartDate({ date, interval, startDate });
  const positions = relevantHistory.map(({ date }) => toPosition(date));

  const xMax = toPosition(today);

  return {
    chart: {
      graphRange: range,
      historyRangeOptions: getHistoryRangeOptions(monthsOfHistory),
      relevantHistory,
      getX: ({ index }) => positions[index] ?? 0,
      getY: ({ index }) => relevantHistory[index]?.total ?? 0,
      xMin: 0,
      xMax,
      ...getVerticalBounds({ points, history, isManualAccount }),
      interval,
    },
    // Searches `points`, not `relevantHistory`, because the point nearest to the finger may be
    // missing from the drawn line.
    findTouchedPoint: (dragPositionRatio) =>
      findClosestDataPoint({
        intervalsFromFirstDate: Math.round(dragPositionRatio * xMax),
        dataPoints: points,
        xMax,
        startDate,
        interval,
      }),
  };
}
