/*
 * Checks the position of popover and arrow with plain numbers, without rendering. The table covers
 * the preferred side, the change of side and both window edges, and the last test covers the state
 * before measuring.
 */
import { placeTooltip } from './placeTooltip';

const window = { width: 400, height: 800 };
const size = { width: 200, height: 60 };
const anchor = { x: 180, y: 300, width: 40, height: 40 };

test.each([
  ['above the middle of its anchor', anchor, 'top', { left: 100, top: 228 }, 194],
  ['below its anchor', anchor, 'bottom', { left: 100, top: 352 }, 194],
  [
    'below its anchor if there is no room above',
    { ...anchor, y: 50 },
    'top',
    { left: 100, top: 102 },
    194,
  ],
  [
    'above its anchor if there is no room below',
    { ...anchor, y: 700 },
    'bottom',
    { left: 100, top: 628 },
    194,
  ],
  ['inside the left edge of the window', { ...anchor, x: 20 }, 'top', { left: 8, top: 228 }, 34],
  [
    'inside the right edge of the window',
    { ...anchor, x: 350 },
    'top',
    { left: 192, top: 228 },
    364,
  ],
] as const)('a tooltip is %s', (_, place, placement, popover, arrowLeft) => {
  // In the first row, the anchor's middle is 180 + 20 = 200, so the popover starts at 200 - 100 =
  // 100 and the arrow at 200 - 6 = 194. The top is 300 - 12 - 60 = 228.
  const placed = placeTooltip({ anchor: place, size, window, placement, arrow: 12 });
  expect(placed.popover).toMatchObject(popover);
  expect(placed.arrow.left).toBe(arrowLeft);
});

test('a tooltip is measured at the left edge of the window, where it has the most room', () => {
  const place = { ...anchor, x: 350 };
  const { popover } = placeTooltip({
    anchor: place,
    size: undefined,
    window,
    placement: 'top',
    arrow: 12,
  });
  expect(popover).toMatchObject({ left: 8, opacity: 0 });
});
