/*
 * Checks `describeCard` with a card that is complete by itself, so each row changes only the parts
 * that its case is about. The fixed date keeps the results the same whenever the tests run.
 */
import { describeCard } from './describeCard';

const CARD = {
  number: '4242424242424242',
  expiry: '0227',
  securityCode: '123',
  postalCode: '10001',
};
/**
 * `Date` counts months from 0, so this is 28 February 2027, in the expiry month "0227". For
 * "1226", the month difference is -12 + 12 - 1 - 1 = -2, so that card has expired.
 */
const LAST_DAY = new Date(2027, 1, 28);

it.each([
  ['a valid card is accepted on the last day of its expiry month', {}, true],
  ['a card number with a wrong digit is rejected', { number: '4242424242424243' }, false],
  ['a card that expired last month is rejected', { expiry: '0127' }, false],
  [
    'a card that expires next year is accepted, although the month is earlier',
    { expiry: '0128' },
    true,
  ],
  [
    'a card that expired last year is rejected, although the month is later',
    { expiry: '1226' },
    false,
  ],
  ['an expiry date in month 13 is rejected', { expiry: '1327' }, false],
  ['a security code with two digits is rejected', { securityCode: '12' }, false],
  [
    'a security code with four digits is rejected for a card that has three',
    { securityCode: '1234' },
    false,
  ],
  [
    'a card with 15 digits and a four-digit security code is accepted',
    { number: '378282246310005', securityCode: '1234' },
    true,
  ],
  ['a card without a postal code is rejected', { postalCode: '' }, false],
])('check of card details: %s', (_case, part, isComplete) => {
  expect(describeCard({ ...CARD, ...part }, LAST_DAY).complete).toBe(isComplete);
});
