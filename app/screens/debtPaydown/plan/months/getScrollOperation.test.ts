/*
 * Checks the scroll target for tiles around a visible span from 100 to 400.
 */
import { getScrollOperation } from './getScrollOperation';

test.each([
  ['is visible', 100, 60, null],
  ['ends exactly at the visible edge', 340, 60, null],
  ['is cut off at the left', 90, 60, 70],
  ['is the first one', 10, 60, 0],
  ['is cut off at the right', 350, 60, 130],
  ['has no width yet', 900, 0, null],
])(
  'if the selected month %s, the row of months scrolls no further than necessary',
  (_, x, width, to) => {
    // A tile from 350 to 410 gives 410 + 20 - 300 = 130.
    expect(getScrollOperation({ x, width }, { x: 100, width: 300 })).toBe(to);
  },
);
