interface Bounds {
  width: number;
  height: number;
}

/** Returns whether a particle is visible, or close enough to the screen to move into view. */
export function isWithinBounds({ x, y }: { x: number; y: number }, { width, height }: Bounds) {
  'worklet';
  return x >= -50 && x <= width + 50 && y >= -50 && y <= height + 100;
}
