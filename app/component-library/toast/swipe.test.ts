import { getSwipeDirection, hasMovedHorizontally } from './swipe';

test.each([
  ['the longer way decides', [0, 0], [10, -9], true],
  ['the longer way decides', [0, 0], [-9, 10], false],
  ['a toast keeps to its axis', [3, 0], [0, 50], true],
  ['a toast keeps to its axis', [0, -3], [50, 0], false],
])('%s: from %j by %j', (_name, [x = 0, y = 0], [dx = 0, dy = 0], expected) => {
  expect(hasMovedHorizontally({ x, y }, { x: dx, y: dy })).toBe(expected);
});

test.each([
  ['far to the left', true, [-81, 0], [0, 0], 'left'],
  ['not far enough', true, [80, 0], [0, 0], null],
  ['flung', true, [20, 0], [900, 0], 'right'],
  ['flung back', true, [20, 0], [-900, 0], null],
  ['down', false, [0, 33], [0, 0], 'down'],
  ['a little down', false, [0, 32], [0, 0], null],
  ['up, however fast', false, [0, -200], [0, -3000], null],
])('%s', (_name, isHorizontal, [x = 0, y = 0], [vx = 0, vy = 0], expected) => {
  expect(getSwipeDirection(isHorizontal, { x, y }, { x: vx, y: vy })).toBe(expected);
});
