/*
 * Checks the arithmetic for splitting a transaction: equal parts, the remainder for the first
 * part, and the switch from amounts to percentages. Tables list typed texts, including incomplete
 * ones, with the exact text expected back.
 */
import { splitTransactionUtils } from './splitTransactionUtils';

const {
  getEqualSplitAmounts,
  getRemainderAmount,
  getRemainderPercentage,
  recalculateSplitPercentages,
  reformatAmount,
} = splitTransactionUtils;

/**
 * Its own values must not affect the remainder, which is counted from the second part on.
 */
const first = { amount: '1.00', percentage: '1' };
const amounts = (...texts: (string | null)[]) => [
  first,
  ...texts.map((amount) => ({ amount, percentage: '0' })),
];
const percentages = (...texts: string[]) => [
  first,
  ...texts.map((percentage) => ({ amount: null, percentage })),
];

// 1001 cents in 3 parts give 333 each with 2 left over, so the first two parts get 334.
test.each([
  [1001, 3, [334, 334, 333]],
  [1000, 4, [250, 250, 250, 250]],
  [1, 3, [1, 0, 0]],
  [0, 2, [0, 0]],
  [500, 0, [0]],
])('%i cents split evenly into %i parts: %j', (total, count, parts) => {
  expect([...getEqualSplitAmounts(total, count)]).toEqual(parts);
});

// `12.5` is incomplete and counts as 0, so 1000 less 250 leaves 750 cents.
test.each([
  [amounts('2.50', null, '12.5'), -1000, '7.50'],
  [amounts('1,000.00'), 250_000, '1,500.00'],
  [amounts('8.00', '4.00'), 1000, '0'],
])(
  'of the parts %j, the first gets what the other complete amounts leave of %i cents: %s dollars',
  (rows, parent, left) => {
    expect(getRemainderAmount(rows, parent)).toBe(left);
  },
);

// Text that is not a number counts as 0, and a sum above 100 leaves 0.
test.each([
  [['67'], '33'],
  [['50', '37.5', 'x', ''], '12.5'],
  [['33.3', '33.3'], '33.4'],
  [['80', '40'], '0'],
])('if the other parts have %j percent, the first part has %s percent', (texts, left) => {
  expect(getRemainderPercentage(percentages(...texts))).toBe(left);
});

test.each([
  [null, '0.00'],
  ['', '0.00'],
  ['12', '12.00'],
  ['12.', '12.00'],
  ['12.5', '12.50'],
  ['.5', '.50'],
  ['1.2.3', '1.20'],
  ['1.234', '1.234'],
])('the typed amount %j becomes %s', (typed, shown) => {
  expect(reformatAmount(typed)).toBe(shown);
});

// Rounding happens before the sign is removed: -2.5 becomes 2, but 2.5 becomes 3.
test.each([
  ['12.5', 2500, { amount: '12.50', percentage: '50' }],
  ['0.20', -800, { amount: '0.20', percentage: '2' }],
  ['0.20', 800, { amount: '0.20', percentage: '3' }],
  ['1.234', 800, { amount: '1.234', percentage: '0' }],
  ['5', 0, { amount: '5.00', percentage: '0' }],
])(
  'switching to percentages turns a part of %s dollars out of %i cents into %j',
  (amount, parent, expected) => {
    const row = { amount, percentage: '9', note: 'kept' };
    expect(recalculateSplitPercentages([row], parent)).toEqual([{ ...expected, note: 'kept' }]);
  },
);
