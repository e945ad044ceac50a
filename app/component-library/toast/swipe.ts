export type SwipeDirection = 'left' | 'right' | 'down';

interface Movement {
  x: number;
  y: number;
}

/** How far a toast can be pulled up, and has to be pulled down to leave, in px. */
export const MIN_HEIGHT = 32;
const MIN_HORIZONTAL_MOVEMENT = 80;

/** In px per second. */
const FLING_SPEED = 800;

/** A toast that has left its place on one axis stays on it until it is released. */
export function hasMovedHorizontally(offset: Movement, movement: Movement): boolean {
  'worklet';
  if (offset.x !== 0) return true;
  if (offset.y !== 0) return false;
  return Math.abs(movement.x) > Math.abs(movement.y);
}

/** Where a released toast leaves to; null when it goes back to its place. */
export function getSwipeDirection(
  isHorizontal: boolean,
  movement: Movement,
  velocity: Movement,
): SwipeDirection | null {
  'worklet';
  if (!isHorizontal) {
    const isFlung = movement.y > 0 && velocity.y > FLING_SPEED;
    return movement.y > MIN_HEIGHT || isFlung ? 'down' : null;
  }
  // Flung back towards its place, it stays.
  const isFlung = Math.abs(velocity.x) > FLING_SPEED && velocity.x * movement.x > 0;
  if (Math.abs(movement.x) <= MIN_HORIZONTAL_MOVEMENT && !isFlung) return null;
  return movement.x < 0 ? 'left' : 'right';
}
