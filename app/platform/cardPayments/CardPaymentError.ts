/** Reports that there is no token for a card. The code "Canceled" means that the user canceled. */
export class CardPaymentError extends Error {
  override readonly name = 'CardPaymentError';
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}
