interface Ring {
  x: number;
  y: number;
  radius: number;
}

/** Returns a point on a ring. The degrees start at the right and increase counterclockwise. */
export function pointOnRing({ x, y, radius }: Ring, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  return { x: x + radius * Math.cos(angle), y: y - radius * Math.sin(angle) };
}

/** Returns the SVG path of a clockwise arc, which can be half a turn at most. */
export function arcPath(ring: Ring, from: number, to: number): string {
  const [start, end] = [pointOnRing(ring, from), pointOnRing(ring, to)];
  return `M${start.x} ${start.y}A${ring.radius} ${ring.radius} 0 0 1 ${end.x} ${end.y}`;
}
