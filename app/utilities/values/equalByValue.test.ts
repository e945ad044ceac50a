/*
 * Checks `equalByValue` in both argument orders, because a rule that read only one side's fields
 * would miss the extra `b` in `{ a: 1, b: null }`.
 */
import { equalByValue } from './equalByValue';

test.each([
  [{ a: [1, { b: null }] }, { a: [1, { b: null }] }, true],
  [{ a: 1, b: undefined }, { a: 1 }, true],
  [{ a: 1 }, { a: 1, b: null }, false],
  [[1, 2], [1], false],
  [[], {}, false],
  [null, undefined, false],
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
  [{ fetchOptions: () => 1 }, { fetchOptions: () => 1 }, true],
])('equalByValue of %j and %j is %s', (a, b, expected) => {
  expect(equalByValue(a, b)).toBe(expected);
  expect(equalByValue(b, a)).toBe(expected);
});
