/*
 * Pins down the edge cases of the learning helpers: rounding of durations, recognition of buttons,
 * visibility of cards and their places on the arc.
 */
import { determineCtaType } from './determineCtaType';
import { getRadialPlace, isInViewport } from './geometry';
import { formatTime, getFinEdContentItemDuration, withImageSize } from './labels';

// Minutes are rounded to the nearest, with halves going up: 90 seconds are 1.5 minutes and give 2,
// while 29 seconds give 0.
test.each([
  [89, 'article', '1 min read'],
  [90, 'article', '2 min read'],
  [29, 'video', '0 min video'],
  [330, 'slideshow', '6 min story'],
])(
  'a learning item of %i seconds with the type %s is labeled "%s"',
  (durationSeconds, contentType, label) => {
    expect(getFinEdContentItemDuration({ durationSeconds, contentType })).toBe(label);
  },
);

test('learning items show video times in whole seconds, and request images in the size on the screen', () => {
  expect([0.9, 59.99, 65, 3600].map(formatTime)).toEqual(['0:00', '0:59', '1:05', '60:00']);
  expect(withImageSize('600x600/a-60x40.png', 343.5, 480)).toBe('343.5x480/a-343.5x480.png');
});

const saying = (label: string) => ({ action: { label } });

// “Build a budget plan” lacks the plural `budgets`, so `plan` decides. An item’s own action wins
// over its slides.
test.each([
  [saying('Open your BUDGETS'), 'budgets'],
  [saying('Build a budget plan'), 'debt_plan'],
  [saying('Spending and credit'), 'credit'],
  [{ ...saying('Dashboard'), content: { slides: [saying('Goals')] } }, 'dashboard'],
  [{ content: { slides: [{}, saying('Goals')] } }, 'financial_goals'],
  [{ content: { slides: [saying('Goals'), {}] } }, undefined],
])('the type of a learning item’s button is recognized by the button’s label: %j', (item, type) => {
  expect(determineCtaType(item)).toBe(type);
});

// The card is 210 wide, so half of it is 105. With `right` at 505 the middle lies at 400, exactly
// the window’s width, and still counts; at 506 it does not.
test.each([
  [{ left: 0, right: 210 }, false],
  [{ left: 1, right: 211 }, true],
  [{ left: 295, right: 505 }, true],
  [{ left: 296, right: 506 }, false],
  [{ top: -1 }, false],
  [{ bottom: 801 }, false],
])(
  'a learning card counts as seen only if its left half and full height are on the screen (%j)',
  (edges, isIn) => {
    const bounds = { top: 10, bottom: 300, left: 16, right: 226, ...edges };
    expect(isInViewport(bounds, { width: 400, height: 800 }, 210)).toBe(isIn);
  },
);

// Position 3 is limited to 2.2, so x is 2.2 × 245 = 539.
test.each([
  [0, 0, 20, 0],
  [-1, -245, 42.5, -10.3125],
  [3, 539, 63.8988, 16.9125],
])(
  'the card %i pages from the front card is at x %d and y %d, rotated by %d degrees',
  (position, ...place) => {
    // Compares by order, so `getRadialPlace` must keep returning `x`, `y` and `degrees` in that
    // sequence.
    expect(Object.values(getRadialPlace(position, 200))).toEqual(
      place.map((value) => expect.closeTo(value, 3)),
    );
  },
);
