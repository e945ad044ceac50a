/*
 * Checks the text helpers against tables of inputs and expected results, mostly edge cases.
 */
import { formatAddress } from './formatAddress';
import { formatPhoneNumber } from './formatPhoneNumber';
import { parseIntFromPossibleString } from './parseIntFromPossibleString';
import { stripLeading1FromPhoneNumber } from './stripLeading1FromPhoneNumber';
import { truncate } from './truncate';
import { validateEmail } from './validateEmail';
import { validateNoPOBox } from './validateNoPOBox';

// The pattern must match the whole text, so a trailing space or a second line makes it fail.
// "user@localhost" fails because a host name needs at least one dot.
test.each([
  ['a@b.c', true],
  ['First.Last+tag@Example.co.uk', true],
  ['"two words"@example.com', false],
  ['"quoted"@example.com', true],
  ['user@[192.168.0.1]', true],
  ['user@[300.168.0.1]', false],
  ['user@localhost', false],
  ['two..points@example.com', false],
  ['.first@example.com', false],
  ['user@-example.com', false],
  ['user@example.com ', false],
  ['user@example.com\nbcc@example.com', false],
  ['', false],
])('validateEmail of %p is %p', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});

test.each([
  'PO Box 123',
  'P.O. Box 5',
  'Post Office Box 9',
  'POB 44',
  'PO 123',
  'Box 12',
  'Postal Code 1',
  '3 Elm St, po box 4',
])('%p is a post office box', (line) => {
  expect(validateNoPOBox(line)).toMatch(/not allowed/);
});

// "Hop Bine" would match from its "p" on if the pattern could start inside a word. "Box Elder"
// passes because "box" without a "p" word before it counts only if a digit follows.
test.each([
  '',
  '1 Poplar St',
  '12 Box Elder St',
  'Boxwood Ave 5',
  'PMB 12',
  'Via Campo 5',
  '8 Hop Bine Way',
])('%p is not a post office box', (line) => {
  expect(validateNoPOBox(line)).toBeNull();
});

// The number 5.9 is turned into text first, and parsing then stops at the point, which gives 5.
test.each([
  ['720 points', 720],
  [' -3', -3],
  [5.9, 5],
  ['none', Number.NaN],
  ['', null],
  [undefined, null],
])('parseIntFromPossibleString of %p is %p', (value, number) => {
  // `toBe` compares with `Object.is`, so NaN matches NaN.
  expect(parseIntFromPossibleString(value)).toBe(number);
});

test('truncate does not change a text that just fits', () => {
  // "Groceries" has 9 letters. A limit of 8 includes the dots, which leaves 8 - 3 = 5 letters.
  expect([truncate('Groceries', 9), truncate('Groceries', 8)]).toEqual(['Groceries', 'Groce...']);
});

// The second address has no state or zip, so no comma may follow the city.
test.each([
  [{ street: '1 Elm St', city: 'Reno', state: 'NV', zip: '89501' }, '1 Elm St\nReno, NV 89501'],
  [{ street: '1 Elm St', aptNo: '4B', city: 'Reno' }, '1 Elm St, 4B\nReno'],
])('formatAddress writes %j on two lines', (address, text) => {
  expect(formatAddress(address)).toBe(text);
});

test.each(['6085550177', '+1 608-555-0177', '1 (608) 555 0177'])(
  'the phone number %s is formatted without its country code',
  (text) => {
    expect(formatPhoneNumber(text)).toBe('(608) 555 0177');
    // Only the prefix is removed and the punctuation stays, so the result may begin with a
    // parenthesis.
    expect(stripLeading1FromPhoneNumber(text)).toMatch(/^\(?608/);
  },
);

// Nine digits can't fill the groups of 3, 3 and 4.
test('a phone number that lacks a digit is rejected', () => {
  expect(() => formatPhoneNumber('608555017')).toThrow('no phone number');
});
