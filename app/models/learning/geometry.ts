interface Bounds {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/**
 * Whether a card is fully visible at the top, bottom and left, and at least half visible at the
 * right.
 */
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

/**
 * Returns the place of a card on an arc. `position` is 0 for the card in front, 1 for the next card
 * and -1 for the previous one.
 */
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
