/*
 * Obtains the payment id first and then sends the negotiation with it, so the request never goes
 * out without one. A successful result is tracked and returned, and errors go on to the caller.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { SubmitBillNegotiationInput } from '~/graphql/schema.generated';
import type { PaymentMethod } from '~/models/payments/getPaymentMethodName';
import { submitBillNegotiation } from '~/mutations/billNegotiation/submitBillNegotiation';
import { logger } from '~/utilities/logger/logger';
import { beginPayment, PLATFORM_PAY_CART_ITEMS } from './beginPayment';

function trackBillNegotiationSubmission({
  data,
}: Awaited<ReturnType<typeof submitBillNegotiation>>) {
  const { firstTime, subscription } = data?.submitBillNegotiation ?? {};
  const id = subscription?.negotiation?.id;
  // Without a negotiation id in the response no event is sent.
  if (id)
    trackEvent(firstTime ? 'Bill Negotiation First Time' : 'Bill Negotiation Subsequent Time', {
      af_order_id: id,
    });
}

export async function submitBillNegotiationWithPaymentPreAuth({
  paymentMethod,
  mutationInput,
}: {
  paymentMethod: PaymentMethod;
  mutationInput: Omit<SubmitBillNegotiationInput, 'paymentMethodId'>;
}) {
  // Stays outside the try block, because beginPayment logs its own errors and a cancelled payment
  // is not a failed mutation.
  const payment = await beginPayment(paymentMethod, PLATFORM_PAY_CART_ITEMS);
  try {
    const result = await submitBillNegotiation({ ...mutationInput, ...payment });
    trackBillNegotiationSubmission(result);
    return result;
  } catch (error) {
    logger.error('Failure to commit SubmitBillNegotiationMutation', { error });
    // Passes on the same error object, which the caller inspects to recognize a conflict.
    throw error;
  }
}
