import type { Particle } from './Particle';

interface Options {
  /** The size of a strip that faces the user, in px. */
  width: number;
  height: number;
  color: number;
  colorCount: number;
}

/**
 * Returns the SVG path of all strips in one color. A strip that is turned away from the user looks
 * narrower.
 */
export function drawStrips(
  pool: readonly Particle[],
  { width, height, color, colorCount }: Options,
): string {
  'worklet';
  let path = '';
  for (const { id, active, x, y, rotationX, rotationY, rotationZ } of pool) {
    if (!active || id % colorCount !== color) continue;
    const halfWidth = (width / 2) * Math.cos(rotationY);
    const halfHeight = (height / 2) * Math.cos(rotationX);
    const cos = Math.cos(rotationZ);
    const sin = Math.sin(rotationZ);
    const alongX = halfWidth * cos;
    const alongY = halfWidth * sin;
    const acrossX = -halfHeight * sin;
    const acrossY = halfHeight * cos;
    const corner = (along: number, across: number) => {
      const cornerX = x + along * alongX + across * acrossX;
      const cornerY = y + along * alongY + across * acrossY;
      return `${cornerX.toFixed(1)} ${cornerY.toFixed(1)}`;
    };
    path += `M${corner(-1, -1)}L${corner(1, -1)}L${corner(1, 1)}L${corner(-1, 1)}Z`;
  }
  // Without strips, returns a path that draws nothing. Some platforms report an error for an empty
  // path.
  return path || 'M0 0';
}
