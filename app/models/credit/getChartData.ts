import { DateTime } from 'luxon';
import { getMonthAbbreviationForIndex } from '~/utilities/dates/monthNames';
import { hasValidScore, readScore } from './cleanScoreHistory';

const MONTHS = 6;

export interface ChartPoint {
  /** The Unix time in seconds. */
  x: number;
  y: number;
}

interface ChartData {
  pointsData: ChartPoint[];
  areaData?: ChartPoint[];
  completeLineData: ChartPoint[];
  incompleteLineData: ChartPoint[];
  monthLabels: string[];
  /**
   * The position of the first score, in percent of the chart’s width. The area to its left has
   * another color, because there are no scores yet.
   */
  gradientBreakpoint: number;
  xMin: number;
  xMax: number;
  yMin: number;
  yMax: number;
}

/** Keeps scores from before the chart’s start, so the line enters the chart at the right height. */
export function getChartData({
  scores,
}: {
  scores: readonly { score: string | number; score_date: string }[];
}): ChartData {
  const now = DateTime.now();
  const start = now.startOf('month').minus({ months: MONTHS - 1 });
  const monthLabels = Array.from({ length: MONTHS }, (_, index) =>
    getMonthAbbreviationForIndex((start.month - 1 + index) % 12),
  );
  const pointsData = scores
    .filter(hasValidScore)
    .map((point) => ({ x: DateTime.fromISO(point.score_date).toSeconds(), y: readScore(point) }))
    .filter(({ x }) => Number.isFinite(x));
  if (!pointsData.length) {
    return {
      pointsData,
      completeLineData: [],
      incompleteLineData: [],
      monthLabels,
      gradientBreakpoint: 0,
      xMin: 0,
      xMax: 0,
      yMin: 0,
      yMax: 0,
    };
  }

  const first = pointsData.reduce((oldest, point) => (point.x < oldest.x ? point : oldest));
  const last = pointsData.reduce((newest, point) => (point.x > newest.x ? point : newest));
  const [xMin, xMax] = [start.toSeconds(), now.endOf('month').toSeconds()];
  const startAnchor = { x: xMin, y: first.y };
  const completeLineData = [...pointsData, { x: xMax, y: last.y }];
  const values = pointsData.map(({ y }) => y);
  return {
    pointsData,
    areaData: first.x > xMin ? [startAnchor, ...completeLineData] : completeLineData,
    completeLineData,
    incompleteLineData: [startAnchor, first],
    monthLabels,
    gradientBreakpoint: Math.round(((first.x - xMin) / (xMax - xMin)) * 100),
    xMin,
    xMax,
    yMin: Math.floor(Math.min(...values) / 10) * 10 - 20,
    yMax: Math.ceil(Math.max(...values) / 10) * 10 + 10,
  };
}
