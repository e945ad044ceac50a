/** A card that was not taken. The code "Canceled" is the user's own doing. */
export class CardPaymentError extends Error {
  override readonly name = 'CardPaymentError';
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}
