/**
 * The functions in this file return closed shapes in a square of 80 by 80 units. `area` is the path
 * of the shape. `outline` is the path of the line around it, which is two units wide.
 */
const n = (value) => Number(value.toFixed(3));

const rectData = (x, y, w, h, r) =>
  r > 0
    ? `M${n(x + r)} ${n(y)}H${n(x + w - r)}A${r} ${r} 0 0 1 ${n(x + w)} ${n(y + r)}V${n(y + h - r)}A${r} ${r} 0 0 1 ${n(x + w - r)} ${n(y + h)}H${n(x + r)}A${r} ${r} 0 0 1 ${n(x)} ${n(y + h - r)}V${n(y + r)}A${r} ${r} 0 0 1 ${n(x + r)} ${n(y)}Z`
    : `M${n(x)} ${n(y)}H${n(x + w)}V${n(y + h)}H${n(x)}Z`;

export const rect = (x, y, w, h, r = 4) => ({
  area: rectData(x, y, w, h, r),
  outline:
    rectData(x - 1, y - 1, w + 2, h + 2, r + 1) +
    rectData(x + 1, y + 1, w - 2, h - 2, Math.max(0, r - 1)),
});

const circleData = (x, y, r) =>
  `M${n(x - r)} ${n(y)}A${r} ${r} 0 0 1 ${n(x + r)} ${n(y)}A${r} ${r} 0 0 1 ${n(x - r)} ${n(y)}Z`;

export const circle = (x, y, r) => ({
  area: circleData(x, y, r),
  outline: circleData(x, y, r + 1) + circleData(x, y, r - 1),
});

function roundedPolygon(points, radii) {
  let data = '';
  points.forEach((point, i) => {
    const before = points.at(i - 1);
    const after = points[(i + 1) % points.length];
    const toBefore = [before[0] - point[0], before[1] - point[1]];
    const toAfter = [after[0] - point[0], after[1] - point[1]];
    const lengths = [Math.hypot(...toBefore), Math.hypot(...toAfter)];
    const cosine =
      (toBefore[0] * toAfter[0] + toBefore[1] * toAfter[1]) / (lengths[0] * lengths[1]);
    const half = Math.acos(Math.max(-1, Math.min(1, cosine))) / 2;
    const tangent = Math.min(radii[i] / Math.tan(half), lengths[0] / 2, lengths[1] / 2);
    const radius = n(tangent * Math.tan(half));
    const at = ([x, y], length) => [
      n(point[0] + (x / length) * tangent),
      n(point[1] + (y / length) * tangent),
    ];
    const start = at(toBefore, lengths[0]);
    const end = at(toAfter, lengths[1]);
    const turn = toAfter[0] * toBefore[1] - toAfter[1] * toBefore[0] > 0 ? 1 : 0;
    data += `${i === 0 ? 'M' : 'L'}${start.join(' ')}`;
    if (radius > 0) data += `A${radius} ${radius} 0 0 ${turn} ${end.join(' ')}`;
  });
  return `${data}Z`;
}

/**
 * Returns the polygon with its sides moved outwards by `distance`, or inwards if that is negative.
 * The radius of each corner changes by the same distance.
 */
function grown(points, radii, distance) {
  const normal = (from, to) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    return [(to[1] - from[1]) / length, (from[0] - to[0]) / length];
  };
  const moved = points.map((point, i) => {
    const a = normal(points.at(i - 1), point);
    const b = normal(point, points[(i + 1) % points.length]);
    const scale = distance / (1 + a[0] * b[0] + a[1] * b[1]);
    return [point[0] + (a[0] + b[0]) * scale, point[1] + (a[1] + b[1]) * scale];
  });
  const rounds = points.map((point, i) => {
    const a = normal(points.at(i - 1), point);
    const b = normal(point, points[(i + 1) % points.length]);
    const isConvex = a[0] * b[1] - a[1] * b[0] > 0;
    return Math.max(0, radii[i] + (isConvex ? distance : -distance));
  });
  return roundedPolygon(moved, rounds);
}

/**
 * Returns a polygon from its points in clockwise order. The radius is one number, or one for each
 * corner.
 */
export function polygon(points, radius = 3) {
  const radii = points.map((_point, i) => (Array.isArray(radius) ? radius[i] : radius));
  return {
    area: roundedPolygon(points, radii),
    outline: grown(points, radii, 1) + grown(points, radii, -1),
  };
}

/**
 * Returns a shape from the path data of any closed area. There is no `outline`, so `Picture`
 * calculates one from the area.
 */
export const shape = (area) => ({ area });
