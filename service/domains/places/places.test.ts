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
  test(`searching for "${input}" needs all words to match an address, but only one to match a business`, () => {
    assert.deepEqual(
      searchPlaces(input, isBusiness).map(({ street }) => street),
      expected,
    );
  });
}
