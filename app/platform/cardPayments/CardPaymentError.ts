/**
 * Reports that no token could be created for a payment. The code is "Canceled" if the user canceled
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
