/*
 * Runs both swipe functions on plain numbers, without a gesture or a rendered toast. The first
 * table checks how the axis is chosen and kept, the second which way a released toast leaves.
 */
import { getSwipeDirection, hasMovedHorizontally } from './swipe';

test.each([
  ['a toast moves along the axis of the longer movement', [0, 0], [10, -9], true],
  ['a toast moves along the axis of the longer movement', [0, 0], [-9, 10], false],
  ['a toast that has moved stays on its axis', [3, 0], [0, 50], true],
  ['a toast that has moved stays on its axis', [0, -3], [50, 0], false],
])('%s (offset %j, finger movement %j)', (_name, [x = 0, y = 0], [dx = 0, dy = 0], expected) => {
  expect(hasMovedHorizontally({ x, y }, { x: dx, y: dy })).toBe(expected);
});

// The distances lie on either side of strict limits: -81 passes the horizontal limit of 80 but 80
// itself does not, and 33 passes `MIN_HEIGHT` (32) but 32 does not. With movement 20 and velocity
// -900 the product is negative, so that fling does not count.
test.each([
  [
    'a toast that is dragged far to the left disappears to the left',
    true,
    [-81, 0],
    [0, 0],
    'left',
  ],
  ['a toast that is not dragged far enough stays', true, [80, 0], [0, 0], null],
  ['a toast that is flung to the right disappears to the right', true, [20, 0], [900, 0], 'right'],
  [
    'a toast that is dragged to the right and then flung to the left stays',
    true,
    [20, 0],
    [-900, 0],
    null,
  ],
  ['a toast that is dragged down far enough disappears downward', false, [0, 33], [0, 0], 'down'],
  ['a toast that is dragged down only a little stays', false, [0, 32], [0, 0], null],
  ['a toast that is flung up stays', false, [0, -200], [0, -3000], null],
])('swipes on a toast: %s', (_name, isHorizontal, [x = 0, y = 0], [vx = 0, vy = 0], expected) => {
  expect(getSwipeDirection(isHorizontal, { x, y }, { x: vx, y: vy })).toBe(expected);
});
