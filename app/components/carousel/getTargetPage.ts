/** The time for which a drag is assumed to continue at its last speed, in seconds. */
const MOMENTUM = 0.3;

/**
 * Returns the page on which a drag ends. Assumes that the drag continues for `MOMENTUM`, and turns
 * one page if it covers a third of a page in total. All positions are in pages.
 */
export function getTargetPage(from: number, position: number, pagesPerSecond: number): number {
  'worklet';
  const reach = position + pagesPerSecond * MOMENTUM - from;
  // A finger that reverses its direction cancels the drag. It does not turn to the page on the
  // other side.
  const isTurnedBack = reach * (position - from) < 0;
  return Math.abs(reach) < 1 / 3 || isTurnedBack ? from : from + Math.sign(reach);
}
