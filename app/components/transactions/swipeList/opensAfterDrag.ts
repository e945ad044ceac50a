import { SNAP_DISTANCE } from './swipeSettings';

/**
 * Returns whether a row is open after a drag. `offset` is its position before the drag, and `moved`
 * the distance of the drag.
 */
export function opensAfterDrag(offset: number, moved: number): boolean {
  'worklet';
  const wasOpen = offset < -SNAP_DISTANCE;
  return wasOpen ? moved < SNAP_DISTANCE : moved <= -SNAP_DISTANCE;
}
