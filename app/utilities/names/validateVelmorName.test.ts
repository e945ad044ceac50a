/*
 * Checks which names `validateVelmorName` accepts, and which code and match it reports for the
 * others.
 */
import { validateVelmorName } from './validateVelmorName';

// Two spaces pass, because only an empty name counts as missing and trimming is left to the
// caller.
test.each(['Anne-Marie', "O'Brien", 'D’Angelo', 'Anderson', 'Jo', '  ', 'A'.repeat(50)])(
  '%p is a valid name',
  (name) => {
    expect(() => validateVelmorName(name)).not.toThrow();
  },
);

// "OR" is reported as "or", because the double-name patterns run on the lowercased name.
test.each([
  ['', 'MISSING_NAME', null],
  ['Zoë', 'INVALID_CHARACTERS', 'ë'],
  ['Ann😀', 'INVALID_CHARACTERS', '😀'],
  ['Mary and John', 'DOUBLE_NAME', 'and'],
  ['Mary OR John', 'DOUBLE_NAME', 'or'],
  ['Jo--hn', 'INVALID_CHARACTERS', '--'],
  ["O'’Brien", 'INVALID_CHARACTERS', "'’"],
  ["O’'Brien", 'INVALID_CHARACTERS', "’'"],
  ['A', 'NAME_TOO_SHORT', null],
  ['A'.repeat(51), 'NAME_TOO_LONG', null],
])('the name %p is rejected with the code %p', (name, code, match) => {
  expect(() => validateVelmorName(name)).toThrow(expect.objectContaining({ code, match }));
});
