export interface Span {
  x: number;
  width: number;
}

const MARGIN = 20;

/** Returns where the row must scroll to show the tile, or null if the tile is already visible. */
export function getScrollOperation(tile: Span, visible: Span): number | null {
  if (tile.width === 0) return null;
  if (tile.x < visible.x) return Math.max(0, tile.x - MARGIN);
  const end = tile.x + tile.width;
  return end > visible.x + visible.width ? end + MARGIN - visible.width : null;
}
