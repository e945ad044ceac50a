/*
 * Checks the tokens that `cardPayments` creates, with `showKitDialog` mocked to give the user's
 * answer. The card test fills `cardInForm` directly, because `createToken` reads the card from
 * there and not from its options.
 */
import { showKitDialog } from '../kitWindow/showKitDialog';
import { cardInForm } from './cardInForm';
import { cardPayments } from './cardPayments';

jest.mock('../kitWindow/showKitDialog', () => ({ showKitDialog: jest.fn() }));

/**
 * The expiry date is December 2099, because `createToken` compares it with the real current date.
 */
const CARD = { number: '4242424242424242', expiry: '1299', securityCode: '123', postalCode: '1' };

test('a complete payment card gets a token with its brand, last four digits and expiry date', async () => {
  const create = () => cardPayments.createToken({ type: 'Card', currency: 'usd' });
  cardInForm.current = { ...CARD, postalCode: '' };
  await expect(create()).rejects.toMatchObject({ code: 'Failed' });
  cardInForm.current = CARD;
  expect((await create()).id).toMatch(/^tok_visa_4242_1299_/);
});

test('Google Pay shows the amount to pay, and closing it cancels the payment', async () => {
  const pay = () =>
    cardPayments.createGooglePayToken({ label: 'Savings', amount: 1234.5, currencyCode: 'USD' });
  // The first payment is refused and the second approved.
  jest.mocked(showKitDialog).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await expect(pay()).rejects.toMatchObject({ code: 'Canceled' });
  expect((await pay()).id).toMatch(/^tok_googlepay_/);
  expect(jest.mocked(showKitDialog).mock.lastCall![0].message).toMatch(/^Savings: \$1,234\.50\./);
});
