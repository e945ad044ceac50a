/*
 * Checks the displayed name for each type of payment method. The first row has a brand and digits
 * that must be ignored, and the last has neither name nor number and must give null.
 */
import { getPaymentMethodName } from './getPaymentMethodName';

test.each([
  ['Google Pay', { __typename: 'AndroidPay', brand: 'Visa', last4: '4242' }],
  ['Visa •••4242', { __typename: 'CardPaymentMethod', brand: 'Visa', last4: '4242' }],
  [
    'Everyday Checking •••4821',
    {
      __typename: 'BankPaymentMethod',
      account: { name: 'Everyday Checking', number: '4821' },
    },
  ],
  [null, { __typename: 'BankPaymentMethod', account: { name: null, number: null } }],
])('the displayed name is %j for the payment method %j', (name, method) => {
  expect(getPaymentMethodName({ id: 'method', ...method })).toBe(name);
});
