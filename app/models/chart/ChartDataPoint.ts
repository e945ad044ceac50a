/** A point in a history chart, for one day or week. */
export interface ChartDataPoint {
  /** A calendar day, such as 2024-03-09. */
  date: string;
  /** In cents. */
  total: number;
}

export type ChartInterval = 'day' | 'week';

export interface ChartHistory<Point extends ChartDataPoint> {
  sixMonthDailyHistory: readonly Point[] | null | undefined;
  allWeeklyHistory?: readonly Point[] | null | undefined;
}

/** The point on the chart’s line that the user touches. */
export interface TouchedCoordinates {
  /** In px. */
  x: number;
  y: number;
  /** The horizontal position: 0 is the chart’s left edge, and 1 is its right edge. */
  dragPositionRatio: number;
}
