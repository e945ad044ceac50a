import { parseIntFromPossibleString } from './parseIntFromPossibleString';
import { validateEmail } from './validateEmail';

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
])('%p is an address: %p', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});

test.each([
  ['720 points', 720],
  [' -3', -3],
  [5.9, 5],
  ['none', Number.NaN],
  ['', null],
  [undefined, null],
])('parseIntFromPossibleString of %p is %p', (value, number) => {
  expect(parseIntFromPossibleString(value)).toBe(number);
});
