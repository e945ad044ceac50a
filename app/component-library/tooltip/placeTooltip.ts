export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Options {
  anchor: Anchor;
  /** Of the popover, once it is known. */
  size: { width: number; height: number } | undefined;
  window: { width: number; height: number };
  placement: 'top' | 'bottom';
  /** The side of the arrow's square, which stands on its corner. */
  arrow: number;
}

const EDGE = 8;

/**
 * Keeps the popover inside the window and its arrow at the middle of the anchor. It changes sides
 * where only the other one has room for it.
 */
export function placeTooltip({ anchor, size, window, placement, arrow }: Options) {
  const middle = anchor.x + anchor.width / 2;
  const { width, height } = size ?? { width: 0, height: 0 };
  const rightmost = Math.max(EDGE, window.width - EDGE - width);
  // A browser makes it as narrow as the room to its right: it is measured where that is widest.
  const left = size ? Math.min(Math.max(EDGE, middle - width / 2), rightmost) : EDGE;
  const above = anchor.y - arrow;
  const below = anchor.y + anchor.height + arrow;
  const fitsAbove = height <= above;
  const fitsBelow = below + height <= window.height;
  const isAbove = placement === 'top' ? fitsAbove || !fitsBelow : fitsAbove && !fitsBelow;
  const edge = isAbove ? above : below;
  // Drawn in its place from the first frame that anyone sees.
  const opacity = size ? 1 : 0;
  return {
    popover: { left, top: isAbove ? edge - height : edge, opacity },
    arrow: { left: middle - arrow / 2, top: edge - arrow / 2, opacity },
  };
}
