/**
 * Turns drawing commands, each a verb and its coordinates, into one SVG path string. The loop
 * tracks the current point, because a curve lists only the points after its start. Conics become
 * arcs if they fit a circle, and otherwise two quadratic curves.
 */
const [MOVE, LINE, QUAD, CONIC, CUBIC, CLOSE] = [0, 1, 2, 3, 4, 5];

/**
 * Shortens numbers to two decimals: 0.5 and -0.25 become `.5-.25`, as a minus sign also separates
 * values.
 */
const text = (values) =>
  values
    .map((value) => String(Math.round(value * 100) / 100 || 0).replace(/^(-?)0\./, '$1.'))
    .join(' ')
    .replaceAll(' -', '-');

/**
 * Returns the circle to which a conic curve belongs, or null if the curve is not part of a circle.
 */
function circleOf([x0, y0], [x1, y1, x2, y2, weight]) {
  const tangents = [Math.hypot(x1 - x0, y1 - y0), Math.hypot(x2 - x1, y2 - y1)];
  if (weight >= 0.9999 || Math.abs(tangents[0] - tangents[1]) > 0.02) return null;
  // The weight is the cosine of half the arc's angle. From 0 0 by 10 0 to 10 10 with weight
  // 0.7071, the radius is 10 and the centre 0 10.
  const radius = (tangents[0] * weight) / Math.sqrt(1 - weight * weight);
  const middle = [(x0 + x2) / 2 - x1, (y0 + y2) / 2 - y1];
  const reach = radius / weight / (Math.hypot(...middle) || 1);
  return {
    radius,
    centre: [x1 + middle[0] * reach, y1 + middle[1] * reach],
    sweep: (x1 - x0) * (y2 - y1) - (y1 - y0) * (x2 - x1) > 0 ? 1 : 0,
    angle: 2 * Math.acos(weight),
  };
}

/**
 * The angles may add up to about half a circle at most, because arcs are written with the
 * large-arc flag 0.
 */
const isSame = (a, b) =>
  a &&
  b &&
  a.sweep === b.sweep &&
  Math.abs(a.radius - b.radius) < 0.02 &&
  Math.hypot(a.centre[0] - b.centre[0], a.centre[1] - b.centre[1]) < 0.03 &&
  a.angle + b.angle < Math.PI + 0.01;

/**
 * Converts drawing commands to path data. Parts of circles become arcs, which are exact and short.
 */
export function toPathData(commands) {
  const parts = [];
  let point = [0, 0];
  for (const [verb, ...values] of commands) {
    const last = parts.at(-1);
    if (verb === CLOSE) parts.push({ data: 'Z' });
    if (verb === MOVE) parts.push({ data: `M${text(values)}` });
    // A tiny line left in would keep the arcs on either side from joining.
    if (verb === LINE && Math.hypot(values[0] - point[0], values[1] - point[1]) > 0.004) {
      parts.push({ data: `L${text(values)}` });
    }
    if (verb === QUAD) parts.push({ data: `Q${text(values)}` });
    if (verb === CUBIC) parts.push({ data: `C${text(values)}` });
    if (verb === CONIC) {
      const arc = circleOf(point, values);
      const [x1, y1, x2, y2, weight] = values;
      if (!arc) {
        const near = (from, to) => (from + weight * to) / (1 + weight);
        const middle = [0, 1].map(
          (i) => (point[i] + 2 * weight * values[i] + values[i + 2]) / (2 + 2 * weight),
        );
        const first = [near(point[0], x1), near(point[1], y1), ...middle];
        parts.push({ data: `Q${text(first)}Q${text([near(x2, x1), near(y2, y1), x2, y2])}` });
      } else {
        // The joined arc replaces the last part, so four quarter circles become two half circles.
        const joined = isSame(last?.arc, arc) ? parts.pop().arc : null;
        const whole = joined ? { ...arc, angle: arc.angle + joined.angle } : arc;
        const radius = text([whole.radius]);
        parts.push({
          arc: whole,
          data: `A${radius} ${radius} 0 0 ${whole.sweep} ${text([x2, y2])}`,
        });
      }
    }
    if (verb !== CLOSE) point = verb === CONIC ? values.slice(2, 4) : values.slice(-2);
  }
  return parts.map((part) => part.data).join('');
}
