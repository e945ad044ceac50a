export type SwipeDirection = 'left' | 'right' | 'down';

interface Movement {
  x: number;
  y: number;
}

/**
 * The minimum distance that a toast must be dragged down to disappear, in px. Also the maximum
 * distance that it can be dragged up.
 */
export const MIN_HEIGHT = 32;
const MIN_HORIZONTAL_MOVEMENT = 80;

/** The minimum speed that counts as flinging a toast, in px per second. */
const FLING_SPEED = 800;

/**
 * Returns whether a dragged toast moves horizontally. After its first movement, it stays on the
 * same axis until the user releases it.
 */
export function hasMovedHorizontally(offset: Movement, movement: Movement): boolean {
  'worklet';
  if (offset.x !== 0) return true;
  if (offset.y !== 0) return false;
  return Math.abs(movement.x) > Math.abs(movement.y);
}

/**
 * Returns the direction in which a released toast disappears, or null if it returns to its place.
 */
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
  // A fling counts only in the direction in which the toast has already been dragged.
  const isFlung = Math.abs(velocity.x) > FLING_SPEED && velocity.x * movement.x > 0;
  if (Math.abs(movement.x) <= MIN_HORIZONTAL_MOVEMENT && !isFlung) return null;
  return movement.x < 0 ? 'left' : 'right';
}
