/*
 * Checks the conversion, formatting, reading and splitting of amounts. The tables pin single
 * results, above all where rounding, scale or sign changes. Two tests loop over many amounts
 * instead: one formats cents and reads them back, the other adds up the shares of a split. These
 * loops throw errors that name the failing amount.
 */
import { addMoney } from './addMoney';
import { allocate } from './allocate';
import { centsToDollars } from './centsToDollars';
import { centsToFloorDollars } from './centsToFloorDollars';
import { dollarsToCents } from './dollarsToCents';
import { ensureIntegerFields } from './ensureIntegerFields';
import { formatCurrency, type Shorten } from './formatCurrency';
import { formatDollars } from './formatDollars';
import { formattedCurrencyToCents } from './formattedCurrencyToCents';
import { formatTransactionAmount } from './formatTransactionAmount';
import { formatUpcomingAmount } from './formatUpcomingAmount';
import { getMoney } from './getMoney';
import { isValidCurrency } from './isValidCurrency';
import { maximumMoneyValue } from './maximumMoneyValue';
import { roundToNearestDollars } from './roundToNearestDollars';
import { shiftDecimal } from './shiftDecimal';
import { subtractMoney } from './subtractMoney';
import { sumMoneyValues } from './sumMoneyValues';

// The scale is chosen before rounding: 99,999 cents are less than $1,000, so they become "$1,000"
// without a "k", and 99,950,000 cents become "$1,000k", not "$1M". Scaled values get two decimals
// below 10, one below 100 and none from there on, and lose trailing zeros: 999,999 cents are
// 9.99999k, rounded to "10.00" and shortened to "$10k".
test.each<[number, Shorten | undefined, string]>([
  [123_456, undefined, '$1,234.56'],
  [123_456, 'dollars', '$1,235'],
  [123_456, 'dollarsIfEven', '$1,234.56'],
  [123_400, 'dollarsIfEven', '$1,234'],
  [123_456, 'scale', '$1.23k'],
  [0, undefined, '$0'],
  [-0, 'scale', '$0'],
  [50, 'dollars', '$0.50'],
  [-99, 'scale', '-$0.99'],
  [-5, undefined, '-$0.05'],
  [100, 'dollars', '$1'],
  [150, 'dollarsIfEven', '$1.50'],
  [123_450, 'dollars', '$1,235'],
  [-123_450, 'dollars', '-$1,235'],
  [99_999, 'scale', '$1,000'],
  [100_000, 'scale', '$1k'],
  [999_999, 'scale', '$10k'],
  [1_000_000, 'scale', '$10k'],
  [1_050_000, 'scale', '$10.5k'],
  [12_345_678, 'scale', '$123k'],
  [99_950_000, 'scale', '$1,000k'],
  [100_000_000, 'scale', '$1M'],
  [150_000_000, 'scale', '$1.5M'],
  [-250_000, 'scale', '-$2.5k'],
  [100_500_000_000, 'scale', '$1,005M'],
  [123_456_789_012, undefined, '$1,234,567,890.12'],
  [900_719_925_474_099, undefined, '$9,007,199,254,740.99'],
])('formatCurrency of %p with %p is %p', (amount, shorten, text) => {
  expect(formatCurrency({ amount, shorten })).toBe(text);
});

// Without a letter, an amount needs two decimals or none, so "12.5" is null, while "$1.5k" moves
// the point five places to 150,000 cents. A lone "," passes the pattern but leaves no digits, and
// the last row exceeds the safe integers. As `toBe` tells 0 from -0, "-$0" must not give a
// negative zero.
test.each<[string, number | null]>([
  ['$5k', 500_000],
  ['-$2M', -200_000_000],
  ['$1.5k', 150_000],
  ['$1.23M', 123_000_000],
  ['$1K', null],
  ['$5x', null],
  ['$1.2.3k', null],
  ['$1,234', 123_400],
  ['-$12', -1200],
  ['-12', -1200],
  ['1,2,3', 12_300],
  ['$0', 0],
  ['-$0', 0],
  ['$0.00', 0],
  ['$0k', 0],
  ['-$12.34', -1234],
  ['$1,234.56', 123_456],
  ['1.005', null],
  ['12.5', null],
  ['12.', null],
  ['.50', null],
  [',', null],
  ['', null],
  ['$-5', null],
  ['99999999999999999999', null],
])('formattedCurrencyToCents of %p is %p', (text, cents) => {
  expect(formattedCurrencyToCents(text)).toBe(cents);
});

test('amounts up to $1,000 stay the same when they are formatted and read again', () => {
  // A step of 7 shares no factor with 100, so the loop still meets every possible cents part.
  for (let amount = -100_000; amount <= 100_000; amount += 7) {
    const text = formatCurrency({ amount });
    if (formattedCurrencyToCents(text) !== amount) throw new Error(`${amount} became ${text}`);
    if (dollarsToCents(centsToDollars(amount)) !== amount)
      throw new Error(`${amount} changed when it was converted to dollars and back`);
  }
});

// In floating point, `1.005 * 100` is slightly below 100.5 and would round to 100. Rounding the
// decimal text "100.5" gives 101 instead, and the negative amount mirrors it.
test.each<[number | string, number]>([
  [0.29, 29],
  [1.1, 110],
  [19.99, 1999],
  [1.005, 101],
  [-1.005, -101],
  ['4.35', 435],
  [1e-7, 0],
  [4_503_599_627_370.49, 450_359_962_737_049],
])('dollarsToCents of %p is %p', (dollars, cents) => {
  expect(dollarsToCents(dollars)).toBe(cents);
});

// The result has no exponent even if the number is written with one, because `roundDecimal` splits
// the text at its decimal point.
test.each<[number | string, number, string]>([
  [123_456, -2, '1234.56'],
  [0.29, 2, '29'],
  [5, -2, '0.05'],
  [-5, -2, '-0.05'],
  [1e21, -2, '10000000000000000000'],
  [1.5e-7, 2, '0.000015'],
  ['-.5', 1, '-5'],
  ['abc', 2, 'NaN'],
  ['', 2, 'NaN'],
])('shiftDecimal of %p by %p is %p', (value, places, text) => {
  expect(shiftDecimal(value, places)).toBe(text);
});

test('income is shown with a plus sign', () => {
  expect(formatTransactionAmount({ amount: -123_456 })).toBe('+$1,234.56');
  expect(formatTransactionAmount({ amount: 123_456 })).toBe('$1,234.56');
  expect(formatTransactionAmount({ amount: -123_456, shorten: 'dollars' })).toBe('+$1,235');
  // The limit of 10,000 cents applies to the size without its sign, so -5000 keeps its cents and
  // -123,456 loses them.
  expect([0, 9999, 10_000, 123_456, -5000, -123_456, null].map(formatUpcomingAmount)).toEqual([
    '$0',
    '$99.99',
    '$100',
    '$1,235',
    '+ $50.00',
    '+ $1,235',
    '',
  ]);
});

// Null for `shorten` means whole dollars here, whereas `formatCurrency` would keep the cents. In
// "about 12.5.7 or so", reading stops at the second point, and 12.5 becomes "$12.50".
test.each<[number | string | null, Shorten | null | undefined, string]>([
  [1234.56, undefined, '$1,235'],
  ['$1,234.56', null, '$1,235'],
  ['about 12.5.7 or so', 'dollarsIfEven', '$12.50'],
  ['none', undefined, '$0'],
  [null, undefined, '$0'],
  [1234.56, 'scale', '$1.23k'],
  [1e-7, undefined, '$0'],
])('formatDollars of %p with %p is %p', (value, shorten, text) => {
  expect(formatDollars(value, { shorten })).toBe(text);
});

// A value is valid if moving the point two places leaves a whole number: 12.34 gives "1234", but
// 12.345 gives "1234.5".
test.each<[number | string, boolean, boolean]>([
  [12.34, false, true],
  [0.29, false, true],
  [12.345, false, false],
  ['1,234.56', false, true],
  [0, false, true],
  [0, true, false],
  [-1, true, false],
  ['', false, false],
  ['abc', false, false],
])('isValidCurrency of %p (must be positive: %p) is %p', (value, mustBePositive, isValid) => {
  expect(isValidCurrency(value, mustBePositive)).toBe(isValid);
});

test('roundToNearestDollars rounds to whole steps, such as $5, and centsToFloorDollars drops the cents', () => {
  const round = (amountCents: number, roundToDollars: number) =>
    roundToNearestDollars({ amountCents, roundToDollars });
  // 1250 cents lie halfway between $0 and $25 and go up to 2500. -1250 goes up to 0, so halves are
  // not rounded away from zero as in `dollarsToCents`.
  expect([round(123_456, 5), round(1250, 25), round(-1250, 25)]).toEqual([123_500, 2500, 0]);
  expect([199, 5, -150, -50].map(centsToFloorDollars)).toEqual([1, 0, -1, 0]);
});

test('amounts from getMoney are whole cents that can be added, subtracted and compared', () => {
  const money = (fromNumber: number) => getMoney({ fromNumber });
  expect([money(12.9), money(-12.1), money(-0.5)]).toEqual([12, -13, -1]);
  expect(addMoney({ amount: money(1), amountToAdd: money(2) })).toBe(3);
  expect(subtractMoney({ amount: money(250), amountToSubtract: money(300) })).toBe(-50);
  expect(maximumMoneyValue(money(-3), money(-1), money(-2))).toBe(-1);
  expect(sumMoneyValues({ amounts: [] })).toBe(0);
  expect(sumMoneyValues({ amounts: [money(1), money(2), money(3)] })).toBe(6);
});

// For 10 by 1 and 2, rounding down gives 3 and 6, and the cent left over makes the first share 4.
// For -10, it gives -4 three times, which is 2 too low, so the first two shares rise to -3.
test.each<[number, number[], number[]]>([
  [100, [1, 1, 1], [34, 33, 33]],
  [10, [1, 2], [4, 6]],
  [101, [1, 1], [51, 50]],
  [-10, [1, 1, 1], [-3, -3, -4]],
  [0, [1, 2], [0, 0]],
  [5, [0, 1], [0, 5]],
])('allocate of %p by %p is %p', (amount, ratios, shares) => {
  expect(allocate({ amount, ratios })).toEqual(shares);
});

test('the shares that allocate returns always add up to the full amount', () => {
  for (let amount = -50; amount < 200; amount += 1) {
    for (const ratios of [
      [0.1, 0.2, 0.7],
      [33.3, 33.3, 33.4],
      [1 / 3, 1 / 3, 1 / 3],
      [0.57, 0.43],
    ]) {
      const sum = allocate({ amount, ratios }).reduce((total, share) => total + share, 0);
      if (sum !== amount)
        throw new Error(`The shares of ${amount} by ${ratios.join()} add up to ${sum}`);
    }
  }
  // Ratios that add up to zero would cause a division by zero, so they are refused.
  expect(() => allocate({ amount: 1, ratios: [0, 0] })).toThrow(RangeError);
});

test('ensureIntegerFields rounds only the listed fields', () => {
  const input = { amountCents: 1250.5, limitCents: 300, share: 0.25, kept: undefined };
  // `toStrictEqual` also requires the key `kept` to remain with its undefined value, which
  // `toEqual` would ignore.
  expect(ensureIntegerFields(input, ['amountCents', 'limitCents', 'kept'])).toStrictEqual({
    ...input,
    amountCents: 1251,
  });
});
