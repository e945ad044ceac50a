/**
 * Reports that a payment failed to get a token. The code "Canceled" means that the user canceled
 * the payment.
 */
export class CardPaymentError extends Error {
  override readonly name = 'CardPaymentError';
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}
