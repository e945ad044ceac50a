import { useMemo } from 'react';
import type {
  ChartDataPoint,
  ChartHistory,
  TouchedCoordinates,
} from '~/models/chart/ChartDataPoint';
import { type ChartData, getChartData } from '~/models/chart/getChartData';

interface Options<Point extends ChartDataPoint> {
  data: ChartHistory<Point>;
  /** The displayed period in months. Defaults to one month. */
  userSelectedHistoryRange: number | null;
  touchedCoordinates: TouchedCoordinates | null;
  /**
   * For a manual account, the vertical axis has room for the highest value of the whole history,
   * not only of the displayed period.
   */
  isManualAccount?: boolean | undefined;
}

export interface NetWorthChartData<Point extends ChartDataPoint> extends ChartData<Point> {
  closestTouchedDataPoint: Point | null;
}

/** Prepares a history of balances for an area chart. Returns null if there is nothing to show. */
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
  // Returns the same object until the finger reaches another data point, so that the chart does not
  // render again.
  return useMemo(
    () => shaped && { ...shaped.chart, closestTouchedDataPoint: touched },
    [shaped, touched],
  );
}
