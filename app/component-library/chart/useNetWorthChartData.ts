import { useMemo } from 'react';
import type {
  ChartDataPoint,
  ChartHistory,
  TouchedCoordinates,
} from '~/models/chart/ChartDataPoint';
import { type ChartData, getChartData } from '~/models/chart/getChartData';

interface Options<Point extends ChartDataPoint> {
  data: ChartHistory<Point>;
  /** In months; one where none is chosen. */
  userSelectedHistoryRange: number | null;
  touchedCoordinates: TouchedCoordinates | null;
  /** Keeps the highest value ever reached in sight. */
  isManualAccount?: boolean | undefined;
}

export interface NetWorthChartData<Point extends ChartDataPoint> extends ChartData<Point> {
  closestTouchedDataPoint: Point | null;
}

/** What an area chart of a history needs; null where there is nothing to draw. */
export function useNetWorthChartData<Point extends ChartDataPoint>({
  data,
  userSelectedHistoryRange,
  touchedCoordinates,
  isManualAccount = false,
}: Options<Point>): NetWorthChartData<Point> | null {
  const shaped = useMemo(
    () => getChartData({ data, range: userSelectedHistoryRange || 1, isManualAccount }),
    [data, userSelectedHistoryRange, isManualAccount],
  );
  const touched =
    shaped && touchedCoordinates
      ? shaped.findTouchedPoint(touchedCoordinates.dragPositionRatio)
      : null;
  // While the finger stays near one point, nothing is drawn anew.
  return useMemo(
    () => shaped && { ...shaped.chart, closestTouchedDataPoint: touched },
    [shaped, touched],
  );
}
