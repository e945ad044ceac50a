import type { ChartDataPoint } from './ChartDataPoint';

interface Options {
  /** The points in the chart’s range, oldest first. */
  points: readonly ChartDataPoint[];
  history: readonly ChartDataPoint[];
  /** If true, the axis reaches the highest value of the whole `history`, not only of `points`. */
  isManualAccount: boolean;
}

/**
 * If the bounds are at least `spread` apart, they are rounded to a multiple of `step`. Both values
 * are in cents.
 */
const ROUNDING = [
  { spread: 100_000_000, step: 10_000_000 },
  { spread: 10_000_000, step: 1_000_000 },
  { spread: 1_000_000, step: 100_000 },
] as const;

const highest = (points: readonly ChartDataPoint[]) =>
  points.reduce((most, { total }) => (total > most ? total : most), -Infinity);
const lowest = (points: readonly ChartDataPoint[]) =>
  points.reduce((least, { total }) => (total < least ? total : least), Infinity);

const latest = (points: readonly ChartDataPoint[]) =>
  points.reduce<ChartDataPoint | undefined>(
    (last, point) => (last && point.date < last.date ? last : point),
    undefined,
  );

/**
 * Returns the lowest and highest value of the chart’s vertical axis, in cents. If all points are 0,
 * both bounds are 0, so do not divide by their difference.
 */
export function getVerticalBounds({ points, history, isManualAccount }: Options) {
  const isLine = points.length > 1;
  // A single value, positive or negative, appears halfway between 0 and its double.
  const double = 2 * ((points[0] ?? latest(history))?.total ?? 0);
  let top = isLine
    ? Math.max(highest(points), isManualAccount ? highest(history) : 0)
    : Math.max(double, 0);
  const least = isLine ? lowest(points) : double;
  let bottom = Math.min(least, 0);

  if (isLine && least >= 0 && top > least) {
    // The padding makes the line fill about three quarters of the height.
    const padding = (top - least) / 6;
    bottom = Math.max(0, least - padding);
    top += padding;
  }

  const rounding = ROUNDING.find(({ spread }) => top - bottom >= spread);
  if (rounding) {
    bottom = Math.floor(bottom / rounding.step) * rounding.step;
    top = Math.ceil(top / rounding.step) * rounding.step;
  }
  // Adding 0 turns `-0` into `0`. Otherwise, the chart’s label would show the minus sign.
  return { yMin: bottom + 0, yMax: top + 0 };
}
