interface Bounds {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Wholly inside from top to bottom, and at least half inside at the right. */
export const isInViewport = (
  { top, bottom, left, right }: Bounds,
  window: { width: number; height: number },
  contentWidth: number,
): boolean =>
  top >= 0 &&
  bottom <= window.height &&
  bottom !== 0 &&
  left > 0 &&
  right - contentWidth / 2 <= window.width;

/** Where a card stands on the hero's arc, by its distance in pages from the one in front. */
export function getRadialPlace(position: number, cardWidth: number) {
  'worklet';
  const p = Math.max(-2.2, Math.min(2.2, position));
  const n = p / 2;
  return {
    x: p * (cardWidth + 45),
    y: 65 - 45 * (0.5 * Math.cos(n * Math.PI) + 0.5),
    degrees: 25 * n * (1 - 0.35 * Math.abs(n)),
  };
}
