export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Options {
  anchor: Anchor;
  /** The size of the tooltip in px, or undefined until it is measured. */
  size: { width: number; height: number } | undefined;
  window: { width: number; height: number };
  placement: 'top' | 'bottom';
  /** The side length of the arrow in px. The arrow is a square that is rotated by 45°. */
  arrow: number;
}

const EDGE = 8;

/**
 * Keeps the tooltip inside the window, and its arrow at the middle of the anchor. The tooltip moves
 * to the other side of the anchor if it fits only there.
 */
export function placeTooltip({ anchor, size, window, placement, arrow }: Options) {
  const middle = anchor.x + anchor.width / 2;
  const { width, height } = size ?? { width: 0, height: 0 };
  const rightmost = Math.max(EDGE, window.width - EDGE - width);
  // Measures the tooltip at the left edge, because a browser makes it only as wide as the room to
  // its right.
  const left = size ? Math.min(Math.max(EDGE, middle - width / 2), rightmost) : EDGE;
  const above = anchor.y - arrow;
  const below = anchor.y + anchor.height + arrow;
  const fitsAbove = height <= above;
  const fitsBelow = below + height <= window.height;
  const isAbove = placement === 'top' ? fitsAbove || !fitsBelow : fitsAbove && !fitsBelow;
  const edge = isAbove ? above : below;
  // Hides the tooltip until it is measured, so that the user never sees it in the wrong place.
  const opacity = size ? 1 : 0;
  return {
    popover: { left, top: isAbove ? edge - height : edge, opacity },
    arrow: { left: middle - arrow / 2, top: edge - arrow / 2, opacity },
  };
}
