import assert from 'node:assert/strict';
import { test } from 'node:test';
import { searchPlaces } from './places.ts';

for (const [input, isBusiness, expected] of [
  ['12 ma', false, ['Maple Street', 'Main Street', 'Main Street']],
  ['maple, port', false, ['Maple Avenue']],
  ['state street', false, []],
  ['some gym madison', true, ['University Avenue', 'State Street', 'Odana Road', 'Monroe Street']],
  ['', false, []],
] as const) {
  test(`an address must match all words of a search, but a business only one: "${input}"`, () => {
    assert.deepEqual(
      searchPlaces(input, isBusiness).map(({ street }) => street),
      expected,
    );
  });
}
