import type { ChartDataPoint } from './ChartDataPoint';

interface Options {
  /** What is drawn, in order of time. */
  points: readonly ChartDataPoint[];
  /** The whole history. */
  history: readonly ChartDataPoint[];
  /** Keeps the highest value ever reached in sight. */
  isManualAccount: boolean;
}

/** From which spread on the bounds are rounded, and to what; in cents. */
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

/** Where the axis of a chart begins and ends, in cents. Both may be the same. */
export function getVerticalBounds({ points, history, isManualAccount }: Options) {
  const isLine = points.length > 1;
  // A single value lies halfway between nothing and its double, be it owned or owed.
  const double = 2 * ((points[0] ?? latest(history))?.total ?? 0);
  let top = isLine
    ? Math.max(highest(points), isManualAccount ? highest(history) : 0)
    : Math.max(double, 0);
  const least = isLine ? lowest(points) : double;
  let bottom = Math.min(least, 0);

  if (isLine && least >= 0 && top > least) {
    // The line takes three quarters of the height.
    const padding = (top - least) / 6;
    bottom = Math.max(0, least - padding);
    top += padding;
  }

  const rounding = ROUNDING.find(({ spread }) => top - bottom >= spread);
  if (rounding) {
    bottom = Math.floor(bottom / rounding.step) * rounding.step;
    top = Math.ceil(top / rounding.step) * rounding.step;
  }
  // Rounding up a small negative number gives −0, which would be written as such.
  return { yMin: bottom + 0, yMax: top + 0 };
}
