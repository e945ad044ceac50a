import type { ChartDataPoint } from './ChartDataPoint';

const dayOf = ({ date }: ChartDataPoint) => Date.parse(date);

/**
 * Returns the candidate that forms the largest triangle with `before` and `after`, because this
 * point stands out most.
 */
function findLargestTriangle<Point extends ChartDataPoint>(
  candidates: readonly Point[],
  before: Point,
  after: { time: number; total: number },
): Point | undefined {
  const time = dayOf(before);
  let largest = -1;
  let found: Point | undefined;
  for (const candidate of candidates) {
    const area = Math.abs(
      (time - after.time) * (candidate.total - before.total) -
        (time - dayOf(candidate)) * (after.total - before.total),
    );
    if (area > largest) {
      largest = area;
      found = candidate;
    }
  }
  return found;
}

function average(points: readonly ChartDataPoint[]) {
  let time = 0;
  let total = 0;
  for (const point of points) {
    time += dayOf(point);
    total += point.total;
  }
  return { time: time / points.length, total: total / points.length };
}

/**
 * Reduces a long line to fewer points without losing its peaks. Of each group of neighboring
 * points, keeps the one that stands out most.
 */
export function reducePoints<Point extends ChartDataPoint>(
  points: readonly Point[],
  most: number,
): readonly Point[] {
  const first = points[0];
  const last = points.at(-1);
  if (points.length <= most || !first || !last) return points;

  const size = (points.length - 2) / (most - 2);
  const bucket = (index: number) =>
    points.slice(
      Math.floor(index * size) + 1,
      Math.min(Math.floor((index + 1) * size) + 1, points.length - 1),
    );

  const kept = [first];
  let before = first;
  for (let index = 0; index < most - 2; index += 1) {
    const next = index < most - 3 ? bucket(index + 1) : [last];
    before = findLargestTriangle(bucket(index), before, average(next)) ?? before;
    kept.push(before);
  }
  return [...kept, last];
}
