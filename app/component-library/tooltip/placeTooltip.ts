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

/** Keeps the popover inside the window and its arrow at the middle of the anchor. */
export function placeTooltip({ anchor, size, window, placement, arrow }: Options) {
  const middle = anchor.x + anchor.width / 2;
  const { width, height } = size ?? { width: 0, height: 0 };
  const rightmost = Math.max(EDGE, window.width - EDGE - width);
  const left = Math.min(Math.max(EDGE, middle - width / 2), rightmost);
  const isAbove = placement === 'top';
  const edge = isAbove ? anchor.y - arrow : anchor.y + anchor.height + arrow;
  // Drawn in its place from the first frame that anyone sees.
  const opacity = size ? 1 : 0;
  return {
    popover: { left, top: isAbove ? edge - height : edge, opacity },
    arrow: { left: middle - arrow / 2, top: edge - arrow / 2, opacity },
  };
}
