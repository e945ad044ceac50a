/*
 * Checks which streets a search finds for addresses and for businesses.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { searchPlaces } from './places.ts';

// Streets are compared in order and with repeats, so `12 ma` must find `Main Street` twice. An
// empty search finds nothing.
for (const [input, isBusiness, expected] of [
  ['12 ma', false, ['Maple Street', 'Main Street', 'Main Street']],
  ['maple, port', false, ['Maple Avenue']],
  ['state street', false, []],
  ['some gym madison', true, ['University Avenue', 'State Street', 'Odana Road', 'Monroe Street']],
  ['', false, []],
] as const) {
  test(`a search for "${input}" finds only addresses that match all words, or businesses that match one`, () => {
    assert.deepEqual(
      searchPlaces(input, isBusiness).map(({ street }) => street),
      expected,
    );
  });
}
