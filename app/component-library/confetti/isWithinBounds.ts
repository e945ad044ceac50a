interface Bounds {
  width: number;
  height: number;
}

/** Returns whether a particle is visible, or so close to the screen that it may still appear. */
export function isWithinBounds({ x, y }: { x: number; y: number }, { width, height }: Bounds) {
  'worklet';
  return x >= -50 && x <= width + 50 && y >= -50 && y <= height + 100;
}
