/**
 * Thrown if the single sign-on service responds, but sends no tokens. Another try would not help.
 */
export class TokenParseError extends Error {
  override name = 'TokenParseError';
  readonly error: string;
  readonly errorDescription: string;

  constructor(error: string, errorDescription: string) {
    super(`Token request refused: ${error}`);
    this.error = error;
    this.errorDescription = errorDescription;
  }
}
