/*
 * Runs the address validators on valid and invalid texts; each row holds a field, a text and a
 * part of the expected message, or null.
 */
import { experianAddressValidations as validations } from './experianAddressValidations';

test.each([
  ['address_line_1', '18 Elm Ave. #2/B', null],
  ['address_line_1', '', 'Street address is required'],
  ['address_line_1', '18 Elm & Oak', 'Street address can only contain'],
  ['address_line_2', '', null],
  ['address_line_2', 'x'.repeat(181), 'Apt/Unit/Floor cannot exceed 180'],
  ['city', 'Green Bay', null],
  ['city', 'x'.repeat(31), 'City cannot exceed 30'],
  ['city', 'St. Paul', 'City can only contain'],
  ['state', 'WI', null],
  ['state', 'Wis', 'State must be 2'],
  ['state', 'W1', 'State can only contain'],
] as const)(
  'the address field “%s” checks whether the text %j is valid',
  (field, text, problem) => {
    // If `problem` is null, `&&` yields null and the validator must return null too.
    expect(validations[field](text)).toEqual(problem && expect.stringContaining(problem));
  },
);
