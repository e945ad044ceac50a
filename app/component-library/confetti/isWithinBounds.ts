interface Bounds {
  width: number;
  height: number;
}

/** Whether something can still be seen, or come back into sight. */
export function isWithinBounds({ x, y }: { x: number; y: number }, { width, height }: Bounds) {
  'worklet';
  return x >= -50 && x <= width + 50 && y >= -50 && y <= height + 100;
}
