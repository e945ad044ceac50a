import type { DateTime } from 'luxon';
import type { ChartDataPoint, ChartInterval } from './ChartDataPoint';
import { intervalDiffFromStartDate } from './intervalDiffFromStartDate';

interface Options<Point extends ChartDataPoint> {
  /** The position that is looked for. */
  intervalsFromFirstDate: number;
  dataPoints: readonly Point[];
  /** Points this far away are never chosen. */
  xMax: number;
  startDate: DateTime;
  interval: ChartInterval;
}

/** The point nearest a position; of two equally near ones the first. */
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
