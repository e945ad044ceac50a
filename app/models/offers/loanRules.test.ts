/*
 * Checks the street, phone and age rules for loan applicants, mostly at the edges of what is
 * accepted.
 */
import { DateTime } from 'luxon';
import { isPhoneValidForLoans, validateBirthdate, validateStreet } from './loanRules';

const PO_BOX = 'Please use a physical address. P.O. boxes are not allowed.';
const NO_ADDRESS = 'Please enter your address';

// `P.O. Box` has no digit, so it fails the general street check before the check for P.O. boxes
// runs. With `12` added, it gets as far as the second message.
test.each([
  ["12 Ship's Row, Apt 3", null],
  ['18 Elm Ave', null],
  ['Main Street', NO_ADDRESS],
  ['-12 Main St', NO_ADDRESS],
  ['12 Rue Émile', NO_ADDRESS],
  ['P.O. Box', NO_ADDRESS],
  ['P.O. Box 12', PO_BOX],
])('checking the street "%s" in a loan application returns the message %j', (line, message) =>
  expect(validateStreet(line)).toBe(message),
);

test.each([
  ['(608) 555 0142', true],
  ['608.555.0142', true],
  ['608555-0142', true],
  ['(800) 555 0142', false],
  ['833-555-0142', false],
  ['8885550142', false],
  ['1 608 555 0142', false],
])(
  'a loan application accepts only a ten-digit phone number that is not toll-free: "%s"',
  (text, isValid) => expect(isPhoneValidForLoans(text)).toBe(isValid),
);

test('an applicant is old enough from the start of their 18th birthday', () => {
  // Months count from 0 in `Date` but from 1 in Luxon, so this is May 31, one second after
  // midnight.
  jest.useFakeTimers({ now: new Date(2027, 4, 31, 0, 0, 1) });
  expect(validateBirthdate(DateTime.local(2009, 5, 31))).toBeNull();
  expect(validateBirthdate(DateTime.local(2009, 6, 1))).toBe('Must be at least 18 years old');
  jest.useRealTimers();
});
