import { SNAP_DISTANCE } from './swipeSettings';

/**
 * Returns whether a row is open after a drag. `offset` is the row's position before the drag, and
 * `moved` is the distance of the drag. Both are in px, and negative to the left.
 */
export function opensAfterDrag(offset: number, moved: number): boolean {
  'worklet';
  const wasOpen = offset < -SNAP_DISTANCE;
  return wasOpen ? moved < SNAP_DISTANCE : moved <= -SNAP_DISTANCE;
}
