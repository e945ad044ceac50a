import { ignoreAfterLogout } from '../ignoreAfterLogout';
import { showKitDialog } from '../kitWindow/showKitDialog';
import { createId } from '../outbox/createId';
import { cardInForm } from './cardInForm';
import { CardPaymentError } from './CardPaymentError';
import { describeCard, getCardBrand } from './describeCard';
import type { CardPayments } from './types';

/**
 * Creates the tokens on the device, so the full card number never leaves it. The service reads the
 * card's brand, last four digits and expiry date from the token.
 */
export const cardPayments = ignoreAfterLogout<CardPayments>({
  start() {},
  async createToken() {
    const card = cardInForm.current;
    if (!card || !describeCard(card).complete) {
      throw new CardPaymentError('Failed', 'Please complete your card details.');
    }
    const { number, expiry } = card;
    return { id: `tok_${getCardBrand(number)}_${number.slice(-4)}_${expiry}_${createId()}` };
  },
  isGooglePaySupported: async () => true,
  async createGooglePayToken({ label, amount, currencyCode }) {
    const price = new Intl.NumberFormat('en-US', { style: 'currency', currency: currencyCode });
    const isApproved = await showKitDialog({
      title: 'Google Pay',
      message: `${label}: ${price.format(amount)}. This payment is simulated: you won’t be charged.`,
      confirmLabel: 'Pay',
      cancelLabel: 'Cancel',
    });
    if (!isApproved) throw new CardPaymentError('Canceled', 'The payment was canceled.');
    return { id: `tok_googlepay_${createId()}` };
  },
});
