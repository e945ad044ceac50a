import { describeCard } from './describeCard';

const CARD = {
  number: '4242424242424242',
  expiry: '0227',
  securityCode: '123',
  postalCode: '10001',
};
const LAST_DAY = new Date(2027, 1, 28);

it.each([
  ['a good card, on the last day of its month', {}, true],
  ['a wrong digit', { number: '4242424242424243' }, false],
  ['a month too late', { expiry: '0127' }, false],
  ['an earlier month of the next year', { expiry: '0128' }, true],
  ['a later month of the last year', { expiry: '1226' }, false],
  ['a month that does not exist', { expiry: '1327' }, false],
  ['a short security code', { securityCode: '12' }, false],
  ['a security code of another kind of card', { securityCode: '1234' }, false],
  [
    'a card with 15 digits and a code of 4',
    { number: '378282246310005', securityCode: '1234' },
    true,
  ],
  ['no postal code', { postalCode: '' }, false],
])('%s', (_case, part, isComplete) => {
  expect(describeCard({ ...CARD, ...part }, LAST_DAY).complete).toBe(isComplete);
});
