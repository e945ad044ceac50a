/*
 * Pins down which names, streets and birth dates pass when an account is opened. The validators
 * return undefined for a valid value and a message otherwise.
 */
import { DateTime } from 'luxon';
import {
  getMinimumAgeForState,
  validateDateOfBirth,
  validateName,
  validateStreet,
} from './identityRules';

// Spaces at the ends and both kinds of apostrophe pass. Spaces alone count as empty, and "Smith
// Jr." fails for its full stop.
test.each([
  [" Anne-Marie O'Neil ", undefined],
  ['D’Angelo', undefined],
  ['  ', 'This field is required'],
  ['Smith Jr.', 'Only letters, spaces, hyphens, and apostrophes are allowed'],
])('the name %p: %p', (name, message) => {
  expect(validateName(name)).toBe(message);
});

test.each([
  'PO Box 123',
  'P.O. Box 5',
  'Post Office Box 9',
  'POB 44',
  'PO 123',
  'Box 12',
  '3 Elm St, po box 4',
])('%p is a post office box', (street) => {
  expect(validateStreet(street)).toMatch(/not allowed/);
});

// Near misses that must pass: "po" or "box" inside a longer word, or Box as part of a street's
// name.
test.each([
  '1 Poplar St',
  '12 Box Elder St',
  'Boxwood Ave 5',
  'PMB 12',
  'Via Campo 5',
  '8 Hop Bine Way',
])('%p is a street', (street) => {
  expect(validateStreet(street)).toBeUndefined();
});

test.each([
  ['MS', 21],
  ['NE', 19],
  ['WI', 18],
  [null, 18],
])('in %p an account opens on the birthday of %d, and not a day before', (state, years) => {
  // For MS this is today's date 21 years ago, which just passes. Two days later the birthday is
  // still ahead, so the person is 20 and the message names 21.
  const born = DateTime.now().minus({ years });
  const age = getMinimumAgeForState(state);
  expect(validateDateOfBirth(born.toISODate(), age)).toBeUndefined();
  expect(validateDateOfBirth(born.plus({ days: 2 }).toISODate(), age)).toContain(`is ${years}.`);
});
