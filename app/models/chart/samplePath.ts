export interface PathSample {
  /** In px. */
  x: number;
  y: number;
  /** `x`, rounded to whole px. No two samples have the same position. */
  position: number;
}

type Point = readonly [x: number, y: number];

/** The number of straight lines that replace a curve. More would make no visible difference. */
const PIECES_PER_CURVE = 16;

const COMMANDS = /([MLC])([^A-Z]*)/g;
const NUMBERS = /-?[\d.]+(?:e-?\d+)?/g;

function pointOnCurve(corners: readonly [Point, Point, Point, Point], t: number): Point {
  const [a, b, c, d] = corners;
  const s = 1 - t;
  const at = (axis: 0 | 1) =>
    s ** 3 * a[axis] + 3 * s * s * t * b[axis] + 3 * s * t * t * c[axis] + t ** 3 * d[axis];
  return [at(0), at(1)];
}

/** Returns the corner points of a path, with curves replaced by short straight lines. */
function flattenPath(path: string): Point[] {
  const points: Point[] = [];
  for (const [, command, parameters = ''] of path.matchAll(COMMANDS)) {
    const numbers = (parameters.match(NUMBERS) ?? []).map(Number);
    const pairs = numbers.flatMap((x, index): Point[] =>
      index % 2 === 0 ? [[x, numbers[index + 1] ?? 0]] : [],
    );
    const before = points.at(-1);
    const [first, second, end] = pairs;
    if (command === 'C' && before && first && second && end) {
      for (let piece = 1; piece <= PIECES_PER_CURVE; piece += 1) {
        points.push(pointOnCurve([before, first, second, end], piece / PIECES_PER_CURVE));
      }
    } else points.push(...pairs);
  }
  return points;
}

/**
 * Returns about `count` points, evenly spaced along the line, with at most one per px of width.
 * Always includes the line’s end, because it is the newest value.
 */
export function samplePath(path: string, count: number): PathSample[] {
  const points = flattenPath(path);
  const lengths = points.map(([x, y], index) => {
    const [fromX, fromY] = points[index - 1] ?? [x, y];
    return Math.hypot(x - fromX, y - fromY);
  });
  const total = lengths.reduce((sum, length) => sum + length, 0);
  const step = Math.round(total / count) || 1;

  const samples = new Map<number, PathSample>();
  const add = (x: number, y: number) => {
    const position = Math.round(x);
    samples.set(position, { x, y, position });
  };
  let piece = 1;
  let passed = 0;
  for (let along = 0; along < total; along += step) {
    while (piece < points.length - 1 && along > passed + (lengths[piece] ?? 0)) {
      passed += lengths[piece] ?? 0;
      piece += 1;
    }
    const [fromX, fromY] = points[piece - 1]!;
    const [toX, toY] = points[piece]!;
    const share = (along - passed) / (lengths[piece] || 1);
    add(fromX + share * (toX - fromX), fromY + share * (toY - fromY));
  }
  const end = points.at(-1);
  if (end && total > 0) add(...end);
  return [...samples.values()];
}
