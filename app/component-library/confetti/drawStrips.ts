import type { Particle } from './Particle';

interface Options {
  /** Of a strip that faces the user, in px. */
  width: number;
  height: number;
  color: number;
  colorCount: number;
}

/** The path of all strips in one of the colours. Turned away from the user, a strip is narrow. */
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
  // An empty path is an error to some drawing surfaces.
  return path || 'M0 0';
}
