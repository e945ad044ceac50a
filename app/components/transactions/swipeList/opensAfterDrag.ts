import { SNAP_DISTANCE } from './swipeSettings';

/** Whether a row that stood there is open once it has been dragged so far and let go. */
export function opensAfterDrag(offset: number, moved: number): boolean {
  'worklet';
  const wasOpen = offset < -SNAP_DISTANCE;
  return wasOpen ? moved < SNAP_DISTANCE : moved <= -SNAP_DISTANCE;
}
