/*
 * Turns the chosen payment method into the id that the negotiation request needs. A stored method
 * already has one and passes straight through, while Google Pay turns the cart into payment
 * options and waits for a token.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getAppName } from '~/config/getAppName';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { castToGlobalId } from '~/graphql/castToGlobalId';
import type { PaymentMethod } from '~/models/payments/getPaymentMethodName';
import { isUserCancelError } from '~/models/payments/isUserCancelError';
import { cardPayments } from '~/platform/cardPayments/cardPayments';
import { logger } from '~/utilities/logger/logger';

interface CartItem {
  label: string;
  /** In dollars, as text. */
  amount: string;
  isPending: boolean;
}

export const PLATFORM_PAY_CART_ITEMS: CartItem[] = [
  { label: `${getAppName()} (Pre-Auth)`, amount: '1.00', isPending: true },
];

/**
 * Sent apart from the total that is summed from the cart. Both come to one dollar for
 * PLATFORM_PAY_CART_ITEMS, and a change to one does not change the other.
 */
const ANDROID_PREAUTH_AMOUNT = 1;

function convertPaymentSummaryItemsToAndroidPayOptions(items: CartItem[]) {
  // Amounts are text, so they are converted before adding and formatted again with two decimals: a
  // single '1.00' gives 1 and then '1.00'.
  const price = {
    currency_code: 'USD',
    total_price: items.reduce((sum, { amount }) => sum + Number(amount), 0).toFixed(2),
  };
  return {
    ...price,
    line_items: items.map(({ label, amount }) => ({
      ...price,
      description: label,
      unit_price: amount,
      quantity: '1',
    })),
  };
}

/**
 * Returns the id of the payment method. For Google Pay, the user must first approve the payment,
 * which creates the id.
 */
export async function beginPayment(paymentMethod: PaymentMethod, cartItems: CartItem[]) {
  // Returns before the try block, so a stored card never opens the Google Pay prompt.
  if (paymentMethod.__typename !== 'AndroidPay') return { paymentMethodId: paymentMethod.id };
  try {
    const token = await cardPayments.createGooglePayToken({
      ...convertPaymentSummaryItemsToAndroidPayOptions(cartItems),
      label: cartItems.map(({ label }) => label).join(', '),
      amount: ANDROID_PREAUTH_AMOUNT,
      currencyCode: 'USD',
      merchantCountryCode: 'US',
      testEnv: getCurrentEnvironment() !== 'production',
    });
    return { paymentMethodId: castToGlobalId(token.id) };
  } catch (error) {
    // Leaving the prompt is a normal choice, so it is logged as information and tracked, not
    // logged as an error.
    if (isUserCancelError(error)) {
      logger.info('User canceled Android Pay');
      trackEvent('Android Pay Canceled');
    } else logger.error('error creating token', { error });
    // Thrown again in both cases, because without an id the caller must not send the request.
    throw error;
  }
}
