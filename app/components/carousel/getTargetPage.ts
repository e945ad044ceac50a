/** How far ahead a finger's speed counts, in seconds. */
const MOMENTUM = 0.3;

/**
 * Where a drag ends, all in pages: one page on where it went, or was heading, past a third of the
 * way; else back where it began.
 */
export function getTargetPage(from: number, position: number, pagesPerSecond: number): number {
  'worklet';
  const reach = position + pagesPerSecond * MOMENTUM - from;
  // A finger that turned back means "never mind", not the page on the other side.
  const isTurnedBack = reach * (position - from) < 0;
  return Math.abs(reach) < 1 / 3 || isTurnedBack ? from : from + Math.sign(reach);
}
