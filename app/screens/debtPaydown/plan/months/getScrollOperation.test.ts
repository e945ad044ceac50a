import { getScrollOperation } from './getScrollOperation';

test.each([
  ['is visible', 100, 60, null],
  ['ends exactly at the visible edge', 340, 60, null],
  ['is cut off at the left', 90, 60, 70],
  ['is the first', 10, 60, 0],
  ['is cut off at the right', 350, 60, 130],
  ['has no width yet', 900, 0, null],
])('the row of months scrolls only as far as necessary for a month that %s', (_, x, width, to) => {
  expect(getScrollOperation({ x, width }, { x: 100, width: 300 })).toBe(to);
});
