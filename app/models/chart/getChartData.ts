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
  /** What is drawn, in order of time. */
  relevantHistory: readonly Point[];
  /** Days or weeks from the start of the range. */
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
  /** The point nearest a finger, given how far along the chart it is, from 0 to 1. */
  findTouchedPoint: (dragPositionRatio: number) => Point | null;
}

interface Options<Point extends ChartDataPoint> {
  data: ChartHistory<Point>;
  /** In months. */
  range: number;
  isManualAccount: boolean;
}

/** More would only cost time: they lie closer together than a finger can tell apart. */
const MOST_POINTS = 90;

/** Up to so many months a point is drawn each day, then each week. */
const DAILY_MONTHS = 6;

/** Turns a history into what an area chart needs; null where there is nothing to draw. */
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
    // A day without a total says nothing; drawn as $0 it would lie.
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
    // Among all points of the range: the nearest may be one that isn't drawn.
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
