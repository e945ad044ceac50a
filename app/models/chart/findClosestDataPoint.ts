import type { DateTime } from 'luxon';
import type { ChartDataPoint, ChartInterval } from './ChartDataPoint';
import { intervalDiffFromStartDate } from './intervalDiffFromStartDate';

interface Options<Point extends ChartDataPoint> {
  /** The position to find a point for, in days or weeks from `startDate`. */
  intervalsFromFirstDate: number;
  dataPoints: readonly Point[];
  /** Ignores points that are at least this many days or weeks away from the position. */
  xMax: number;
  startDate: DateTime;
  interval: ChartInterval;
}

/** Returns the point nearest to a position. If two are equally near, returns the first. */
export function findClosestDataPoint<Point extends ChartDataPoint>({
  intervalsFromFirstDate,
  dataPoints,
  xMax,
  startDate,
  interval,
}: Options<Point>): Point | null {
  let closest: Point | null = null;
  let shortest = xMax;
  for (const point of dataPoints) {
    const position = intervalDiffFromStartDate({ date: point.date, interval, startDate });
    const distance = Math.abs(position - intervalsFromFirstDate);
    if (distance < shortest) {
      closest = point;
      shortest = distance;
    }
  }
  return closest;
}
