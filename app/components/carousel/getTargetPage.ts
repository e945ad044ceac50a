/** The time for which a drag is assumed to continue at its last speed, in seconds. */
const MOMENTUM = 0.3;

/**
 * Returns the page to show after a drag, which turns one page at most. A short drag is enough if it
 * is fast. All positions are in pages.
 */
export function getTargetPage(from: number, position: number, pagesPerSecond: number): number {
  'worklet';
  const reach = position + pagesPerSecond * MOMENTUM - from;
  // If the user drags in one direction and then flicks back, the current page stays in place.
  const isTurnedBack = reach * (position - from) < 0;
  return Math.abs(reach) < 1 / 3 || isTurnedBack ? from : from + Math.sign(reach);
}
